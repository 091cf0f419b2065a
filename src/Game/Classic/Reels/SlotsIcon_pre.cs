using Game.Features;

namespace Game.Classic.Reels;

/// <summary>
/// A symbol on a reel. The reel only says which; here is how it looks on this machine: its atlas and size, dimmed beside respins,
/// as another wild, or hidden behind the wild of a booster.
/// </summary>
public class SlotsIcon_pre : Listening
{
    const string Wild = "11";
    static readonly Color s_dim = new(0.7f, 0.7f, 0.7f);

    public Sprite IconSprite = null!;

    /// <summary>The places on the sheets of most machines, of those with symbols of 3 x 3 cells, and of the two kinds of large pictures.</summary>
    public Atlas? IconAtlas, IconAtlas2, IconAtlas3, IconAtlas4;

    /// <summary>The boosters' wilds.</summary>
    public Atlas? PropAtlas;

    /// <summary>Tells of its end by <see cref="AlphaAnimEnd"/>.</summary>
    public TweenAlpha IconAlpha = null!;

    /// <summary>What a booster's wild hides; empty when there is none.</summary>
    string m_OldSpritName = "";

    /// <summary>The same, where it is a part of a large symbol: that stays in sight.</summary>
    Node? m_part;

    /// <summary>A booster's wild is coming; the symbol fades out first.</summary>
    bool m_IfStartAnim, m_IfStartAnimStart;

    int m_TimesIndex;
    bool CanChangeICONAlpha, CanChangeWildIcon;
    bool m_respins, m_ownArtOnEachReel;

    static bool RespinRuns => Machine.RespinSpinNumNow > 0 || Machine.RespinBonus > 0;

    protected override void OnStart()
    {
        ShowOwnArt();
        m_respins = Slots.V_ALLTopCollectName.Contains("ReSpinNew");
        m_ownArtOnEachReel = Slots.V_ALLTopCollectName.Contains("VevoDivoJackpot");
        Hear(EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.slotsResultOk);
        if (m_respins)
            Hear(EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.ReSpinNewBouns);
        Allow(false);
    }

    /// <summary>The wild may change while the machine is played.</summary>
    void Allow(bool otherWild)
    {
        CanChangeWildIcon = otherWild && Machine.WildChangeIcon != "1";
        Enabled = m_respins || CanChangeWildIcon || m_ownArtOnEachReel;
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        switch (EventId)
        {
            case EM_GAMEEVENT.StartSpin:
                Allow(Machine.FreeTime >= 1);
                break;
            case EM_GAMEEVENT.slotsResultOk:
                Allow(true);
                break;
            case EM_GAMEEVENT.CanSpin:
                CanChangeICONAlpha = RespinRuns;
                break;
            case EM_GAMEEVENT.ReSpinNewBouns:
                ReSpinIconAlpha(1, 1, 1);
                break;
        }
    }

    void ShowOwnArt()
    {
        IconSprite.Atlas = Slots.V_SlotPanel == EM_SlotPanelType.ThreeThreeThree ? IconAtlas2
            : Slots.V_SlotIcon.Count == 0 ? IconAtlas
            : MachineFrames.FindLargeSymbols(Slots.V_SlotIcon.Contains("1") ? IconAtlas4 : IconAtlas3);
        IconSprite.Size = new(MachineFrames.SizeOf(int.TryParse(IconSprite.SpriteName, out int symbol) ? symbol : 0));
    }

    protected override void OnFrame()
    {
        if (m_respins)
            Dim();
        if (CanChangeWildIcon && IconSprite.SpriteName == Wild)
            IconSprite.SpriteName = Machine.WildChangeIcon switch { "2" => "21", "3" => "22", _ => Wild };
        if (m_ownArtOnEachReel && IconSprite.SpriteName == "19")
            IconSprite.SpriteName = (int.Parse(Node.Parent!.Name.Split('_')[1]) + 21).ToString();
    }

    /// <summary>While respins run, only their own symbol shines.</summary>
    void Dim()
    {
        if (!CanChangeICONAlpha || IconSprite.SpriteName == "20" || !RespinRuns)
        {
            if (IconSprite.Color.R == s_dim.R)
                ReSpinIconAlpha(1, 1, 1);
            return;
        }
        ReSpinIconAlpha(s_dim.R, s_dim.G, s_dim.B);
        if (IconSprite.SpriteName == "32")
            IconSprite.SpriteName = World.Random.Next(1, 11).ToString();
    }

    public void ReSpinIconAlpha(float r, float g, float b) => IconSprite.Color = new(r, g, b);

    /// <summary>The symbol fades out and a large wild fades in.</summary>
    /// <param name="timesLeft">The last one stays until the next spin.</param>
    public void StartPropWildAnim(int timesLeft)
    {
        if (m_IfStartAnim)
        {
            SendDone();
            return;
        }
        m_OldSpritName = IconSprite.SpriteName;
        if (Slots.V_SlotPanel == EM_SlotPanelType.ThreeThreeThree
            && int.TryParse(m_OldSpritName, out int symbol) && symbol > (int)EM_SoltsIconInfo.icon_22)
            m_part = CopyBelow(IconSprite);
        m_IfStartAnim = m_IfStartAnimStart = true;
        m_TimesIndex = timesLeft;
        (IconAlpha.From, IconAlpha.To, IconAlpha.Duration) = (1, 0, 0.1f);
        IconAlpha.PlayForward();
    }

    /// <summary>Has faded out, or in again.</summary>
    public void AlphaAnimEnd()
    {
        if (!m_IfStartAnim)
            return;
        if (m_IfStartAnimStart)
        {
            m_IfStartAnimStart = false;
            if (m_OldSpritName != "")       // else the reels have started meanwhile
                ShowBoosterWild();
            IconAlpha.PlayReverse();
            return;
        }
        if (m_TimesIndex > 1)
            ResetPropWildAnim();
        (IconAlpha.From, IconAlpha.To, IconAlpha.Duration) = (0, 1, 2);
        m_IfStartAnim = false;
        SendDone();
    }

    static void SendDone() => Send(EM_GAMEEVENT.PropWildAnim, "0");

    void ShowBoosterWild()
    {
        (string name, float height) = Slots.V_SlotPanel switch
        {
            EM_SlotPanelType.ThreeToFive or EM_SlotPanelType.ThreeThreeThree => ("Wild5_3", 184f),
            EM_SlotPanelType.FourToFive => ("Wild5_4", 138),
            _ => ("Wild5_5", 110),
        };
        (IconSprite.Atlas, IconSprite.SpriteName, IconSprite.Size) = (PropAtlas, name, new(184, height));
        Node.Z = -13;
    }

    /// <summary>Lays the same picture below a symbol.</summary>
    public static Node CopyBelow(Sprite symbol)
    {
        var copy = new Node("Old") { Position = symbol.Node.Position };
        copy.Add(new Sprite { Atlas = symbol.Atlas, SpriteName = symbol.SpriteName, Size = symbol.Size, Color = symbol.Color, Depth = symbol.Depth - 1 });
        copy.SetParent(symbol.Node.Parent!);
        return copy;
    }

    /// <summary>Shows the symbol again that the wild has hidden.</summary>
    public void ResetPropWildAnim()
    {
        if (m_OldSpritName == "")
            return;
        IconSprite.SpriteName = m_OldSpritName;
        ShowOwnArt();       // by that name
        m_OldSpritName = "";
        m_part?.Destroy();
        Node.Z = 0;
    }
}
