using System.Numerics;
using Game.Features;

namespace Game.Classic.SpinBonuses;

/// <summary>The spin bonus in which the player picks one of the three symbols that have brought it.</summary>
public class SpinBonus_pre : SpinBonusGame
{
    const int Symbol = (int)EM_SoltsIconInfo.icon_17, Boxes = 3;

    /// <summary>Seconds until the other two are turned over, and again until the end.</summary>
    const float m_TimeDaly = 2;

    List<int> m_cells = [];

    protected override void ShowAlert(string Parameter) => MachineArt.ShowInPopup(Notice, "Pick");

    protected override void OnStart()
    {
        m_cells = FindCells();
        m_cells.ForEach(_ => CreateBox<SpinBonusBtn_pre>(default));
        AllowPicks(true);
        PlayMusic(loop: false);
    }

    /// <summary>On the symbols, which move when the window changes.</summary>
    protected override void OnLateFrame()
    {
        Node reels = World.FindTag("SlotsAndReward") ?? Node;
        foreach ((SpinBonusBox box, int cell) in m_CanSelectSpinBonus.Zip(m_cells))
        {
            Vector3 place = Board.ToLocal(reels.ToWorld(DB.m_RewardConfig.F_GetPosByIconIndex(cell)));
            (box.Node.Position, box.Node.Scale) = (place with { Z = -3 }, reels.Scale);
        }
    }

    /// <summary>Without three of its symbols the boxes lie on the middle row.</summary>
    static List<int> FindCells()
    {
        int win = Enumerable.Range(0, Slots.V_SpeWinNum).LastOrDefault(index => Slots.F_GetSpeWinIconIdByIndex(index) == Symbol, -1);
        List<int> cells = win < 0 ? [] : new Fields(Slots.F_GetSpeWinIconPosByIndex(win), '_', "special").Ints();
        return cells.Count >= Boxes ? cells[..Boxes] : [.. Slots.V_AddIconEachRow.Skip(1).Take(Boxes).Select(first => first + 1)];
    }

    public override void ClickSpinBonusBtn(int index) => StartRoutine(Pick(index));

    IEnumerator<Wait> Pick(int index)
    {
        m_CanSelectSpinBonus.ForEach(box => ((SpinBonusBtn_pre)box).F_Disappare());
        long value = Open(index, 0);
        yield return Wait.Seconds(m_TimeDaly);
        TurnOverOthers(1);
        yield return Wait.Seconds(m_TimeDaly);
        EndGame(value);
    }
}
