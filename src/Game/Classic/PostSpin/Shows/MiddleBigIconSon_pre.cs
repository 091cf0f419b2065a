using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>One of the big symbols in the middle.</summary>
public class MiddleBigIconSon_pre : ReelPiece
{
    const int MiddleCell = 7;

    public Node All = null!;
    public Sprite m_BigIcon = null!;

    /// <summary>The effects of the symbols 8, 9, 10, 11 and 13.</summary>
    public List<Node> EffList = [];

    public void Init(string symbol)
    {
        ShowBigSymbol(m_BigIcon, symbol);
        All.Position = PlaceOf(MiddleCell);
        Show(EffList, Array.IndexOf(["8", "9", "10", "11", "13"], symbol));
        Play("BigIconAppearClip");
    }

    /// <summary>Lets the symbol beat as long as it stays.</summary>
    public void Beat(float seconds) => All.Beat(seconds);

    public void OnNextPlayAnim() => Node.Parent!.Send(nameof(MiddleBigIconMain_pre.PlayAnim));
}
