using System.Numerics;

namespace Game.Classic.Console;

/// <summary>The feature bars, and when a machine has them. Each is a template of "GameBarResources" and starts itself.</summary>
public partial class SlotsAndRewardMgr
{
    const string Title = "BgTitleObj", TimeBar = "TimeBarObj", OneJackPot = "OneJackPot", AllJackPot = "AllJackPot", JackPotImage = "IndiaImgUp",
        SideWheel = "FreeSpinMultMissionObj";

    /// <param name="Name">Others find it by this name.</param>
    /// <param name="Init">The method that starts it; it may take the object of this component.</param>
    /// <param name="Room">Where the reels go; of several bars the last one decides.</param>
    sealed record Bar(string Template, string Name, Vector3 At, string Init = "InitScr", float Scale = 1, Room? Room = null);

    /// <summary>Place and scale of the reels; they keep what isn't given.</summary>
    readonly record struct Room(float? X, float Y, float? Scale);

    static readonly Room s_low = new(0, -36, 0.9f), s_small = new(0, -50, 0.8f), s_lower = new(0, -36, 1), s_wide = new(0, -30, 0.95f),
        s_high = new(0, -33, 0.9f);

    static readonly (Func<bool> IsOn, Bar Bar)[] s_bars =
    [
        (() => true, new("PriorAnimSystem", "PriorAnimSystem", new(0, 0, -10), "")),
        (() => Slots.V_DiamondBarName == "DiamondBar", new("DiamondBar", "DiamondBar", new(0, -235, -20), "InitDiamond")),
        (() => Slots.V_DiamondBarName is "TellersBar" or "ArcticBar", new("TellersBar", "TellersBar", new(508, -100, -20), "InitTellers")),
        (() => Slots.V_DiamondBarName == "WalletBar", new("WalletBar", "WallerBar", new(0, -224, -20), "InitWallet")),
        (() => Slots.V_DiamondBarName == "RezeveDoz", new("RezeveDoz", "RezeveDoz", new(508, -100, -20), "InitGenies")),
        (() => Slots.V_DiamondBarName == "RerizevIva", new("RerizevIva", "Hatters", new(484, -77, -20), "InitGenies")),
        (() => Slots.V_JackPotBarName == "JackPotBar", new("JackPotBar", "JackPotBar", new(0, -569, -19.5f), "InitJackPot")),
        (() => Slots.V_BgTitle != "", new("BgTitle", Title, new(0, 50, -18), "", Room: s_low)),
        (() => Slots.V_TimeBarPlay != "", new("TimeBar", TimeBar, new(0, 40, -18), Scale: 1.1f)),
        (() => Slots.V_OneJackPotName == "OneJackPot", new("OneJackPotBar", OneJackPot, new(20, 50, -18), "InitOneJackPot", 1.2f, s_low)),
        (Has("ALLTopCollect"), new("MoveBar", "MoveBarObj", new(0, 45, -30), Scale: 1.1f, Room: s_low)),
        (Has("ALLTopCollect2"), new("MoveBar2", "MoveBar2Obj", new(0, 200, -30), Scale: 1.5f, Room: s_small)),
        (Has("CollectWildTwo"), new("CollectWildTwoBar", "CollectWildTwoBar", new(0, 180, -10), Scale: 1.12f, Room: s_low)),
        (Has("ReSpinNew"), new("ReSpinNew", "ReSpinNewBar", new(0, 40, -10), Scale: 1.12f, Room: s_low)),
        (() => Slots.V_FlyWildRankNum == 2, new("TwoBirdWild", "TwoBirdWildBar", new(0, 0, -200), Room: s_low)),
        (Has("OnlyWildTwo"), new("OnlyWildTwoBar", "OnlyWildTwoBar", new(0, 0, -30))),
        (() => Slots.V_AlightName == "Phoenix", new("Alight", "AlightBar", default)),
        (() => Slots.V_AlightName == "Phoenix2", new("Alight2", "AlightBar2", default, Room: new(0, -15, 0.9f))),
        (Has("DoVov2Lock"), new("DoVov2Lock", "DoVov2LockBar", default, Room: new(-40, -15, 0.9f))),
        (() => Slots.V_BigIconFly == "Ziroverezara", new("BigIconFly", "BigIconFlyBar", new(0, 0, -10))),
        (() => Slots.V_BigIconFly == "DovodevoRizedav", new("BigIconFly2", "BigIconFlyBar2", new(0, 0, -10))),
        (Has("DedozEvezeva"), new("DedozEvezevaPlay", "DedozEvezevaBar", new(0, 0, -10), Room: s_high)),
        (Has("VevoDivoJackpot"), new("VevoDivoJackpot", "VevoDivoJackpotBar", new(0, 0, -10), Room: s_high)),
        (() => Slots.V_JumpWild == "JumpWild", new("JumpWild", "JumpWildBar", new(0, 0, -10))),
        (() => Slots.OnceJackPotBarOpen != 0, new("OnceJackPotBar", "OnceJackpotBarObj", new(0, 0, -18), Room: s_low)),
        (Has("CollectIconJackPot"), new("CollectIconJackPotBar", "CollectIconJackPotBarObj", new(0, 0, -18), Scale: 1.2f, Room: s_small)),
        (Has("VoziDidi"), new("VoziDidiPlayer", "VoziDidiPlayerObj", new(0, 30, 30), Scale: 1.15f, Room: s_low)),
        (Has("RezezoRespinGame"), new("RezezoRespinGame", "RezezoRespinGameObj", default)),
        (Has("JackpotRom"), new("JackpotRom", "JackpotRomObj", default, Room: new(-40, 0, null))),
        (Has("FreeSpinMultMission"), new("FreeSpinMultMission", SideWheel, default, Room: new(-50, -10, 0.9f))),
        (Has("ZazoVade2"), new("ZazoVade2", "ZazoVade2Obj", default, Room: s_lower)),
        (Has("WolfWild3"), new("WolfWild3", "WolfWild3Obj", default, Room: s_lower)),
        (Has("IceTurntableBar"), new("IceTurntableBar", "InitIceTurntableObj", default, Room: s_low)),
        (Has("CoinsMiniGameBar"), new("CoinsMiniGameBar", "CoinsMiniGameObj", new(0, 0, 12), Room: s_low)),
        (Has("ZavizudIduro"), new("ZavizudIduroPlayer", "ZavizudIduroPlayerObj", new(0, 43, 0), Scale: 1.15f, Room: s_low)),
        (Has("DozidoDoziGame"), new("DozidoDoziTurntable", "DozidoDoziBar", new(0, 0, -50), Room: s_low)),
        (Has("FredsMis"), new("FredsMis", "FredsMisBar", new(0, 0, -50), Room: s_wide)),
        (Has("WinLockRespin"), new("EmeraldFairyPlay", "EmeraldFairyPlayBar", new(0, 0, -50), Room: s_wide)),
        (() => Has("WinLockRespin2")() && !Has("WinLockRespin")(), new("EmeraldFairyPlay2", "EmeraldFairyPlayBar", new(0, 0, -50), Room: s_wide)),
        (Has("RangingBuffalo"), new("RangingBuffaloPlay", "RangingBuffaloPlayBar", new(0, 0, -50))),
        (Has("GloriousPlay"), new("GloriousPlay", "GloriousPlay", new(0, 0, -50), Room: s_low)),
        (Has("CuddlyPlay"), new("CuddlyPlay", "CuddlyPlay", new(0, 0, -50), Room: s_low)),
        (Has("RovodovAzori"), new("RovodovAzoriTurntable", "RovodovAzoriBar", new(0, 95, -50))),
        (Has("SoaringEagle"), new("SoaringEaglePlayer", "SoaringEagleObj", new(0, 0, 30))),
        (() => HasJackpots && Machine.AllJackPotPanelType == 0, new("IndiaImg", JackPotImage, new(0, 71, -18), "")),
        (() => HasJackpots, new("AllJackPot", AllJackPot, new(0, 50, -50), "LabelInit", Room: new(null, -30, 0.9f))),
        (() => Slots.V_DragonsBarName == "DragonsBar", new("DragonsBar", "DragonsBar", default, "InitDragons")),
    ];

    // these come while the machine is played
    static readonly Bar s_spriteBar = new("SpriteBar", "SpriteBarObj", new(0, 5, -30));
    static readonly Bar s_freeSpinChange = new("FreeSpinChangeBar", "FreeSpinChangeObj", new(0, 0, 30));
    static readonly Bar s_respinBar = new("RespinBar", "RespinBar", new(0, 334, -20));

    readonly Dictionary<string, Node> m_added = [];

    static bool HasJackpots => Slots.V_ALLjackPotName == "ALLjackPot" || Machine.AllJackPotPanelType != -1;

    static Func<bool> Has(string name) => () => Slots.V_ALLTopCollectName.Contains(name);

    /// <summary>A bar that the machine has and that is still there.</summary>
    Node? Find(string name) => m_added.GetValueOrDefault(name).OrNull();

    void Add(Bar bar, string? init = null)
    {
        if (Assets.Template("GameBarResources/" + bar.Template) is not { } template)
            return;
        if (bar.Room is { } room)
            Place(room);
        Node made = template.Create(DiamondPlane);
        made.Name = bar.Name;
        made.Position = bar.At;
        made.Scale = new(bar.Scale, bar.Scale, 1);
        m_added[bar.Name] = made;
        made.Send(init ?? bar.Init, Node);
    }

    void Place(Room room)
    {
        RewardFatherTf.Position = new(room.X ?? RewardFatherTf.X, room.Y, 0);
        if (room.Scale is { } scale)
            RewardFatherTf.Scale = new(scale);
    }
}
