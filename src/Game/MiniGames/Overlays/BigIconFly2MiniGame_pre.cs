using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>Before the free spins the player picks one of three gems on each reel: what that reel's diamonds will pay.</summary>
public class BigIconFly2MiniGame_pre : BonusPopup
{
    const int InRow = 3;

    public PickBoard zhuanshiFather = null!;

    /// <summary>Marks the reel whose turn it is.</summary>
    public Node SelectEff = null!;

    /// <summary>For each reel: something unused, its three multipliers, and the one that is won.</summary>
    Fields[] zhuanshiData = [];

    int m_row;

    protected override void ShowAlert(string Parameter)
    {
        Dim(0.3f);
        zhuanshiData = [.. new Fields(Machine.DiamondMiniGameAll?.ElementAtOrDefault(1) ?? "", '|', "gems").Each('-')];
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (World.Find("SlotPanelFatherFather") is { } reels)
            (zhuanshiFather.Node.Parent!.Scale, zhuanshiFather.Node.Parent.Position) = (reels.Scale, reels.Position with { Z = 0 });
        zhuanshiFather.Picked = gem => StartRoutine(OnClickMain(gem));
        PlayMusic("HasMiniGameAudio");
        OpenRow();
    }

    void OpenRow()
    {
        bool isOver = m_row >= Math.Min(zhuanshiData.Length, zhuanshiFather.count / InRow);
        zhuanshiFather.IsLocked = isOver;
        SelectEff.SetActive(!isOver);
        if (isOver)
        {
            Invoke(nameof(GameEnd), 1.5f);
            return;
        }
        SelectEff.MoveTo(SelectEff.Position with { X = zhuanshiFather[m_row * InRow].Node.X }, 0.25f);
        for (int gem = 0; gem < zhuanshiFather.count; gem++)
        {
            zhuanshiFather[gem].button.Enabled = gem / InRow == m_row;
            zhuanshiFather[gem].lid.Alpha = gem / InRow == m_row ? 1 : 0.4f;
        }
    }

    IEnumerator<Wait> OnClickMain(int gem)
    {
        zhuanshiFather.IsLocked = true;
        zhuanshiFather[gem].Lift();
        Play("MiniGameClickAudio");
        yield return Wait.Seconds(1);
        Fields row = zhuanshiData[m_row];
        var others = new Queue<string>([.. row.Split(1).Texts().Where(times => times != row[2]), row[2], row[2]]);
        for (int each = m_row * InRow; each < (m_row + 1) * InRow; each++)
        {
            _ = decimal.TryParse(each == gem ? row[2] : others.Dequeue(), out decimal times);
            zhuanshiFather[each].Open(FunctionUtil.ChangeKM((long)(times * Slots.V_PlayCost)), "Kit/gem-gold", isMissed: each != gem);
        }
        zhuanshiFather[gem].Shine();
        Play("MiniGameAfterClickAudio");
        m_row++;
        OpenRow();
    }

    void GameEnd()
    {
        Send(EM_GAMEEVENT.HasDiamondMiniGame);
        Machine.DiamondMiniGameAll = null;
        Close();
    }
}
