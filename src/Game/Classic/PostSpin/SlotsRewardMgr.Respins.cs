using Game.Features.Respins;

namespace Game.Classic.PostSpin;

/// <summary>The symbols that are held while the others spin again.</summary>
public partial class SlotsRewardMgr
{
    const float SleighDelay = 2;

    /// <summary>How long the respins left are told when no new symbol is held.</summary>
    const float BriefNotice = 1;

    /// <summary>Labels that tell of the respins left.</summary>
    public Node? ReSpinLabObj1, ReSpinLabObj2;

    readonly Dictionary<int, Node> m_RespinObj = [];
    Node? m_RespinCallBackObj;
    string m_RespinCallBackFun = "";

    /// <summary>All held symbols tell of their end; the first one counts.</summary>
    bool m_OnceEnd, m_OnceEnd2;

    /// <summary>The respins come from a spin, not from the machine's saved state.</summary>
    bool m_IfSpin;

    AudioSourceItem? m_RespinSource;

    public bool F_PlayRespin(Node backObj, string backFun, bool IfSpin)
    {
        (m_RespinCallBackObj, m_RespinCallBackFun, m_IfSpin) = (backObj, backFun, IfSpin);
        Dictionary<int, List<int>> held = IfSpin ? Slots.V_RespinAnim : Machine.RespinAnim;
        bool holdsMore = held.Values.Any(cells => cells.Count > 0);
        string? decoration = Slots.V_Respin switch { "1" => "shengdanlaoren", "2" => "maotiao", "3" => "damifeng", _ => null };
        if (decoration != null && holdsMore)
        {
            Lay(decoration, "wildAnimEff_", default);
            Invoke(nameof(PlaySantaSleighEff), SleighDelay);
        }
        if (IfSpin)
            Send(EM_GAMEEVENT.Respin, "1");
        m_OnceEnd = m_OnceEnd2 = true;
        foreach ((int symbol, List<int> cells) in held)
            foreach (int cell in cells)
                CreatRespinObj(cell, symbol);
        m_RespinSource = Play("RespinTrigger");
        if (m_RespinObj.Count == 0 || !holdsMore)
        {
            FirstEndRespin();       // no symbol plays, so none tells of the end
            Invoke(nameof(EndRespin), BriefNotice);
        }
        return true;
    }

    void PlaySantaSleighEff() => Play("SantaSleigh");

    void CreatRespinObj(int cell, int symbol)
    {
        if (m_RespinObj.ContainsKey(cell))
        {
            foreach (Node held in m_RespinObj.Values)
                held.Send("StartAdmin");
            return;
        }
        if (Lay("RespinMain", "wildAnim_" + cell, PlaceAmongSymbols(cell)) is not { } made)
            return;
        m_RespinObj[cell] = made;
        made.Get<RespinMain_pre>()?.Init(symbol, Node);
    }

    /// <summary>The held symbols have been shown.</summary>
    public void FirstEndRespin()
    {
        if (!m_OnceEnd2)
            return;
        m_OnceEnd2 = false;
        if (!m_IfSpin)
            Slots.RestoreRespins();
        if (Slots.V_RespinNum == 2)
            ReSpinLabObj1?.SetActive(true);
        else if (Slots.V_RespinNum == 1)
            ReSpinLabObj2?.SetActive(true);
    }

    public void EndRespin()
    {
        if (!m_OnceEnd)
            return;
        m_OnceEnd = false;
        ReSpinLabObj1?.SetActive(false);
        ReSpinLabObj2?.SetActive(false);
        m_RespinCallBackObj.OrNull()?.Send(m_RespinCallBackFun);
        m_RespinSource?.Stop();
    }

    public void CleanAllRespin()
    {
        RemoveAll(m_RespinObj);
        Send(EM_GAMEEVENT.Respin, "0");
    }
}
