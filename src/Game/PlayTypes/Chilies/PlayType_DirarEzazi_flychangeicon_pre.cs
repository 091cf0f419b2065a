using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.Chilies;

/// <summary>Chilies climb over the reels from spin to spin, at each bet those of its own. Some pay, and some turn what is under them into wilds.</summary>
public class PlayType_DirarEzazi_flychangeicon_pre : ReelPlayType
{
    const int Rows = 4;
    const float SweepTime = 1.5f, EffectTime = 2;

    public Template? flyIconObj;

    /// <summary>Holds the chilies.</summary>
    public Node flyIconTf = null!;

    /// <summary>What shows as a symbol becomes wild, and where.</summary>
    public Template?[] IconEffArr = [];
    public Node wildTf = null!;

    /// <summary>Chilies by their id. Those that have reached the top leave at the next spin.</summary>
    readonly Dictionary<string, ChiliFlyIcon_pre> allDic = [];
    readonly List<string> m_leaving = [];

    /// <summary>For each chili its cell, kind and coins, joined by "~".</summary>
    Dictionary<string, string> ChiliDir = [];

    PlayType175Parse? Record => Result?.Play<PlayType175Parse>();

    public override float InitExtendStart()
    {
        ShowForBet();
        slotView.PanelMoveAndScale(slotView_toPos, slotView_toScale, 0.2f, () =>
        {
            ChiliDir = Machine.ChiliFlyIconDir;
            foreach ((string id, string chili) in ChiliDir)
                creatFlyIcon(id, new Fields(chili, '~', "chili"));
            Place();
        });
        return 0;
    }

    /// <summary>The chilies belong to the bet they were made with.</summary>
    public override void HandleEventMsg(EM_GAMEEVENT eventId, string? parameter1, string? parameter2)
    {
        if (eventId == EM_GAMEEVENT.BetValueChange)
            ShowForBet();
    }

    void ShowForBet() => flyIconTf.SetActive(Model.curSelMult == Machine.New_BetValue);

    public override float StartResetExtendCallBackStart()
    {
        if (Model.curSelMult != Machine.New_BetValue)
        {
            foreach (ChiliFlyIcon_pre chili in allDic.Values)
                chili.Node.Destroy();
            allDic.Clear();
            m_leaving.Clear();
        }
        flyIconTf.SetActive(true);
        foreach (ChiliFlyIcon_pre chili in allDic.Values)
            chili.StopEff();
        return 0;
    }

    public override void FirstColStopCall()
    {
        if (Record is not { } record)
            return;
        Machine.New_BetValue = record.betValue;
        Leave();
        ChiliDir = record.ChiliDir;
        Place();
    }

    /// <summary>New chilies come in the lowest row, the others climb.</summary>
    void Place()
    {
        foreach ((string id, string chili) in ChiliDir)
        {
            var parts = new Fields(chili, '~', "chili");
            int cell = parts.Int(0);
            if (cell % Rows == 0)
                creatFlyIcon(id, parts);
            else
                MoveFlyIcon(id, cell);
            if (cell % Rows == Rows - 1)
                m_leaving.Add(id);
        }
    }

    void creatFlyIcon(string id, Fields chili)
    {
        if (allDic.Remove(id, out ChiliFlyIcon_pre? old))
            old.Node.Destroy();
        int cell = chili.Int(0);
        if (flyIconObj?.Create(flyIconTf) is not { } made || made.Get<ChiliFlyIcon_pre>() is not { } icon)
            return;
        made.Name = "flyIcon_" + id;
        made.Position = new(Place(cell, flyIconTf).X, -500, 0);
        icon.InitFlyIcon(chili[1], chili.Long(2));
        icon.StopEff();
        allDic[id] = icon;
        MoveFlyIcon(id, cell);
    }

    void MoveFlyIcon(string id, int cell)
    {
        if (allDic.TryGetValue(id, out ChiliFlyIcon_pre? icon) && !m_leaving.Contains(id))
            icon.moveIcon(Place(cell, flyIconTf), cell);
    }

    void Leave()
    {
        foreach (string id in m_leaving)
            if (allDic.Remove(id, out ChiliFlyIcon_pre? icon))
            {
                icon.Rise(icon.Node.Position, icon.Node.Position + new Vector3(0, 150, 0));
                icon.Node.Destroy(2);
            }
        m_leaving.Clear();
    }

    /// <summary>Lights up the chilies that pay. A jackpot goes into the result, where what follows the spin finds it.</summary>
    public override float AllStopCallBackExtendStart()
    {
        if (Record is not { } record)
            return 0;
        foreach ((string id, ChiliFlyIcon_pre chili) in allDic)
            if (record.BonusChiliIndex.Contains(id))
            {
                if (chili.isJackpot)
                    (record.type, record.JackpotBonus) = (int.Parse(chili.type), chili.bonus);
                chili.PlayBonusEff();
            }
        return 0;
    }

    public override bool HasTurn(AfterSpin moment) =>
        moment == AfterSpin.FlyingWilds && Result?.Play<PlayType178Parse>() is { ChangeWildList.Count: > 0 };

    /// <summary>From the last reel to the first, one in each frame.</summary>
    public override float TakeTurn(AfterSpin moment)
    {
        int[] cells = [.. new Fields(string.Join(',', Result!.Play<PlayType178Parse>()!.ChangeWildList), ',', "play 178").Ints()];
        foreach (ChiliFlyIcon_pre chili in allDic.Values)
            if (cells.Contains(chili.nowPos))
                chili.PlayChangeWildEff();
        NewSlotCtrl.PlaySound("ChangeWildClip");
        StartRoutine(Sweep(cells));
        After(SweepTime, EndSweep);
        return 0;
    }

    IEnumerator<Wait> Sweep(int[] cells)
    {
        for (int reel = slotView.slotColumns.Count - 1; reel >= 0; reel--)
        {
            foreach (int cell in cells.Where(cell => cell / Rows == reel))
            {
                Put(IconEffArr.ElementAtOrDefault(0), cell, wildTf, -20, "wildAnim_")?.Destroy(EffectTime);
                slotView.ChangeSlotIcon(cell, NewSlotConst.IconType_11_Wild);
            }
            yield return Wait.Frame;
        }
    }

    void EndSweep()
    {
        Record?.ChangeWildPos.Clear();
        Result?.Play<PlayType178Parse>()?.ChangeWildList.Clear();
        GoOn(0.2f);
    }
}
