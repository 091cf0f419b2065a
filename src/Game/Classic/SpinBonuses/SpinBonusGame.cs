using System.Numerics;
using Game.Features;

namespace Game.Classic.SpinBonuses;

/// <summary>A small pick game over the machine. Its prizes come with the spin, in the order of the picks, and the spin has paid them.</summary>
public abstract class SpinBonusGame : MachinePopup
{
    /// <summary>A box.</summary>
    public Template Pre_SelectShowNum = null!;

    public SpinBonueEnd_pre EndGameObj = null!;
    public Sprite Notice = null!;

    /// <summary>All that goes before the end panel comes.</summary>
    public Node Board = null!;

    protected readonly List<SpinBonusBox> m_CanSelectSpinBonus = [];

    AudioSourceItem? m_Source;

    protected static List<long> Values => Slots.v_SpinBonus.GetValueOrDefault(1) ?? [];

    protected void PlayMusic(bool loop) => m_Source = Audio.AsTune(MachineArt.Play(Slots.V_SpinBonus2, loop));

    protected T CreateBox<T>(Vector3 place) where T : SpinBonusBox
    {
        Node made = Pre_SelectShowNum.Create(Board);
        (made.Name, made.Position) = ($"new_{m_CanSelectSpinBonus.Count}", place);
        T box = made.Get<T>()!;
        box.F_InitBox(m_CanSelectSpinBonus.Count, this);
        m_CanSelectSpinBonus.Add(box);
        return box;
    }

    public abstract void ClickSpinBonusBtn(int index);

    protected void AllowPicks(bool allowed) => m_CanSelectSpinBonus.ForEach(box => box.ClickBox.Enabled = allowed && !box.IsOpen);

    /// <param name="pick">Counted from 0.</param>
    /// <returns>What it holds.</returns>
    protected long Open(int index, int pick)
    {
        AllowPicks(false);
        MachineArt.Play("PickSound");
        m_CanSelectSpinBonus[index].F_SetPicksNum(Values.ElementAtOrDefault(pick), true);
        return Values.ElementAtOrDefault(pick);
    }

    protected void TurnOverOthers(int picks)
    {
        foreach ((SpinBonusBox box, long value) in m_CanSelectSpinBonus.FindAll(box => !box.IsOpen).Zip(Values.Skip(picks)))
            box.F_SetPicksNum(value, false);
    }

    protected void EndGame(long total)
    {
        Board.SetActive(false);
        m_Source?.Stop();
        EndGameObj.F_Init(total);
        EndGameObj.Node.SetActive(true);
        CloseInAutoSpins(nameof(ResultInfoShowEnd));
    }

    public void ResultInfoShowEnd() => Close();
}
