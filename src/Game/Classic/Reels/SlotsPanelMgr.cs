using Game.Classic.PostSpin;

namespace Game.Classic.Reels;

/// <summary>Around the reels: their shaking, the effect behind them on machines with a living wild, and the way back to the lobby.</summary>
public class SlotsPanelMgr : ViewBase, EventHandler
{
    /// <summary>The effects behind the reels, by the number of the machine's wild animation.</summary>
    public Template?[] EffList = [];

    /// <summary>The object that the effect is made in.</summary>
    public Node? Father;

    Node? m_BGEff;
    SlotsWinLineMgr? slotsWinLineMgr;
    Move? m_shake;

    static string WildAnim => Slots.V_WildAnim;

    /// <summary>The effect goes while symbols turn into wilds.</summary>
    static bool MakesRoom => WildAnim is "3" or "4";

    protected override void OnStart()
    {
        RegisterEventHandle(EM_GAMEEVENT.Shake, this);
        RegisterEventHandle(EM_GAMEEVENT.ShowLineBackGroundEff, this);
        if (WildAnim is not ("0" or ""))
            CreatEff();
        slotsWinLineMgr = World.Find<SlotsWinLineMgr>("LinePanel");
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.ShowLineBackGroundEff)
            CreatEff();
        else if (m_shake is not { Done: false })        // a second one would take the shaken place for its middle
            m_shake = Node.Shake(0.6f, new(25));
    }

    protected override void OnFrame()
    {
        if (!MakesRoom || !slotsWinLineMgr.Exists())
            return;
        if (slotsWinLineMgr.IconToWildOnce)
            m_BGEff?.Destroy();
        else if (!m_BGEff.Exists())
            CreatEff();
    }

    void CreatEff()
    {
        m_BGEff?.Destroy();
        m_BGEff = int.TryParse(WildAnim, out int kind) ? EffList.ElementAtOrDefault(kind)?.Create(Father) : null;
        if (m_BGEff is null)
            return;
        m_BGEff.Name = "BGEff";
        m_BGEff.Position = new(0, 0, -1);
    }

    /// <summary>The machine's back button.</summary>
    [Unused("the tournament panel has the way out")]
    public void OnClickBackChapter()
    {
        if (Settings.V_NoviceTips == 0)
            return;
        Files.F_CleanAllLoadResPack();
        DB.F_ChangeScence("Scence", "");
    }
}
