/*
 * Adds coins to the moving columns: they land on symbols as each column stops, and fly to a panel
 * of twelve places when all have stopped. ShowResultPre reads where they go, AddColIcon lays them,
 * and FlyAllIcons takes them from _newIconMap to the panel. InitExtendStart has to find the places
 * before that. StartResetExtendCallBackStart clears coins, panel and flags for the next spin.
 */
using System.Numerics;
using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.Framework.Reels;

/// <summary>Also lays coins on symbols; they fly to a panel that pays a jackpot when it is full.</summary>
public class ColMoveView2 : ColMoveBaseView
{
    const int Slots = 12, CoinLands = 9, CoinArrives = 10;
    const float PanelTime = 0.1f;
    /// <summary>
    /// Counted in seconds: the wait before the flight, the flight, what the flow allows from its
    /// start until the coins have settled, and what a jackpot adds.
    /// </summary>
    const float FlyDelay = 0.4f, FlyTime = 0.35f, Arrival = 0.9f, Jackpot = 2.3f;
    const float OnSymbol = 0.32f, OnPanel = 0.19f;

    static readonly Vector3 s_panelPlace = new(0, -3.9f, -10), s_coinPlace = new(50.3f, -54.2f, -50);

    /// <summary>The picture of a coin: atlas, the machine's texture on it, and sprite.</summary>
    const string CoinAtlas = "Game/SlotFrameworkProject/mermaid6/vavudor62", CoinTexture = "vavudor62", CoinSprite = "jinbi";

    readonly List<Node?> _collectIcons = [];

    /// <summary>Coins on symbols, by slot index.</summary>
    readonly SortedDictionary<int, Node> _newIconMap = [];

    PlayType156Parse? _playType156Parse;
    bool hadPlayjackpotActiveClip;

    /// <summary>A coin has landed in this spin, and one on the fifth column.</summary>
    public bool hadAddIcon, lastColAdd;

    static EffectView? Effects => EffectView.Instance.OrNull();

    public override float InitExtendStart()
    {
        PanelMoveAndScale(s_panelPlace, Vector3.One, PanelTime);
        // A place that isn't found is kept as null, so that the index in the list stays the number
        // of the place. The places are appended, so this holds only if the method runs once.
        for (int i = 0; i < Slots; i++)
            _collectIcons.Add(Node.Find("Jackpot/Collects/icon" + i));
        ResetCollectIconState();
        return 0;
    }

    public void ResetCollectIconState()
    {
        foreach (Node? slot in _collectIcons)
        {
            slot?.SetActive(false);
            Shine(slot, false);
        }
    }

    public void ActiveCollectIcon(int index) => _collectIcons[index]?.SetActive(true);

    public void ActiveCollectIconJackpot(int index)
    {
        Shine(_collectIcons[index], true);
        // Several coins can arrive with a jackpot; the sound plays for the first of them only,
        // until the next spin resets the flag.
        if (!hadPlayjackpotActiveClip)
            FunctionUtil.PlaySound("jackpotActiveClip");
        hadPlayjackpotActiveClip = true;
    }

    static void Shine(Node? slot, bool on) => slot?.Find("eft/Particle_0")?.SetActive(on);

    public override float StartResetExtendCallBackStart()
    {
        lastColAdd = hadAddIcon = hadPlayjackpotActiveClip = false;
        // Asks for stage one; the base asks for stage three.
        IsNeedHandlerInBridgeFlow_EventType_One = true;
        ResetCollectIconState();
        CleanIcons();
        return base.StartResetExtendCallBackStart();
    }

    public override float ShowResultPre()
    {
        // Has to come before the columns stop, since AddColIcon reads it. Null means a spin
        // without coins.
        _playType156Parse = Result?.Play<PlayType156Parse>();
        return 0;
    }

    public override void OneStopCallBack(int colIndex)
    {
        base.OneStopCallBack(colIndex);
        if (Result != null)
            AddColIcon(colIndex);
    }

    public void AddColIcon(int colIndex)
    {
        // Each column that stops goes through the whole list and takes only the slots that lie in
        // it; a slot without a column matches none.
        foreach (int slotIndex in _playType156Parse?.lockIndexLs ?? [])
            if (Model.FindIconColIndex(slotIndex)?.colIndex == colIndex)
            {
                AddIcon(slotIndex);
                hadAddIcon = true;
                // Columns count from 0, so 4 is the fifth. Once true, it stays so for the spin.
                lastColAdd |= colIndex == 4;
            }
    }

    /// <summary>Lets a coin appear on a symbol.</summary>
    public void AddIcon(int index)
    {
        if (GetIconByIndex(index) is not { } icon)
            return;
        NewSlotCtrl.PlaySound("IconAppearClip", needStopPreClip: false);
        FunctionUtil.PlayEft(Effect(CoinLands), icon.Node, s_coinPlace, Vector3.One, 0.3f);
        // The coin joins the map only now, 0.3 seconds after its column has stopped. FlyDelay is
        // 0.4, so even a coin on the last column is there when the flight begins; a shorter delay
        // would leave it behind.
        After(0.3f, () =>
        {
            if (FunctionUtil.AddIcon2(CoinAtlas, CoinTexture, CoinSprite, s_coinPlace, new(OnSymbol), icon.Node) is { } coin)
                _newIconMap[index] = coin;
        });
    }

    static Template? Effect(int place) => Effects?.customEftPrefab.ElementAtOrDefault(place);

    public override float AllStopCallBackExtendStart()
    {
        if (!hadAddIcon)
            return 0;
        After(FlyDelay, () => FlyAllIcons(FlyTime));
        // With coins the flow waits 0.4 + 0.9 = 1.3 seconds, and with a jackpot 1.3 + 2.3 = 3.6.
        return FlyDelay + Arrival + (NewSlotCtrl.Instance!.CheckJackPot() ? Jackpot : 0);
    }

    /// <summary>Each coin flies to the next place of the panel.</summary>
    public float FlyAllIcons(float flyDuration)
    {
        int next = 0;
        // The map is sorted by slot index, so coins on slots 7, 2 and 11 go to places 1, 0 and 2,
        // whatever order they landed in.
        foreach (Node coin in _newIconMap.Values)
        {
            int place = next++;
            // A thirteenth coin, or a place that wasn't found, ends the loop; the remaining coins
            // stay on their symbols until CleanIcons.
            if (place >= Slots || _collectIcons[place] is not { } slot)
                break;
            // Leaves the symbol for the view, in whose space it flies, without a jump.
            coin.SetParent(Node, keepPlace: true);
            coin.SetActive(false);
            coin.SetActive(true);
            FunctionUtil.ScaleObj(coin, new(OnSymbol), new(OnPanel), flyDuration);
            FunctionUtil.MoveObj(coin, slot, flyDuration, Node, -100, "IconFlyClip", "IconFlyEndClip", () => Arrive(coin, slot, place));
        }
        return flyDuration;
    }

    void Arrive(Node coin, Node slot, int place)
    {
        coin.Destroy();
        FunctionUtil.PlayEft(Effect(CoinArrives), Node, FunctionUtil.TransformGameObjPoint(slot, Node), Vector3.One);
        // Shows the place before the jackpot's shine, which is a child of it and would stay unseen
        // in a hidden one.
        ActiveCollectIcon(place);
        if (NewSlotCtrl.Instance!.CheckJackPot())
            ActiveCollectIconJackpot(place);
    }

    /// <summary>
    /// The stage was asked for at the start of the spin, so its end has to be reported, though
    /// nothing is played in it.
    /// </summary>
    public override void HandlerInBridgeFlow_EventType_One() => HandlerInBridgeFlowEnd_EventType_One(0);

    /// <summary>Free spins have another background.</summary>
    public override void HandlerInBridgeFlow_EventType_Three()
    {
        // The background changes before the base call, which ends the stage. On other spins it
        // stays as it is.
        if (FreespinManager.Instance.IsEnterFreespin)
            ChangeBackground("MainBg2");
        else if (FreespinManager.Instance.IsOuterFreespin)
            ChangeBackground("MainBg");
        base.HandlerInBridgeFlow_EventType_Three();
    }

    static void ChangeBackground(string name) => Send(EM_GAMEEVENT.FreespinChangBg, name);

    public void CleanIcons()
    {
        foreach (Node coin in _newIconMap.Values)
            coin.Destroy();
        _newIconMap.Clear();
    }
}
