using Game.Features;

namespace Game.Classic.FeatureBars.Prizes;

/// <summary>A box that opens to coins, a jackpot or nothing.</summary>
public class DoVovBaoXiang_pre : ViewBase
{
    /// <summary>The open box, the light of a prize, and the burst of its opening.</summary>
    public Node Main = null!, Eff = null!, Anim = null!;

    public Label jackpotLabel = null!;

    /// <summary>The colours of the four jackpots, then that of coins.</summary>
    public List<Color> Colors = [];

    public void setJackpotLabel(string value)
    {
        bool isEmpty = value == "0";
        if (isEmpty)
            jackpotLabel.Text = " ";
        else
            CellPrize.Show(jackpotLabel, value, Colors);
        Eff.SetActive(!isEmpty);
        Main.SetActive(true);
        MachineArt.Play(isEmpty ? "wildNoAcvtive" : "wildAcvtive");
    }

    public void DestroyAnim() => Anim.SetActive(false);
}
