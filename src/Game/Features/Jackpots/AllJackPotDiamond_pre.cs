namespace Game.Features.Jackpots;

/// <summary>A covered diamond.</summary>
public class AllJackPotDiamond_pre : ViewBase
{
    public Sprite Covert = null!, Content = null!;
    public TweenAlpha? Contentalpha;
    public Node BoxClick = null!;

    /// <summary>Looks of the diamonds without a picture of the machine, the lowest tier first.</summary>
    [Names(Named.Sprite)]
    public List<string> Faces = [];

    Node? m_Father;
    int m_Index;
    bool m_IfOpen;

    public void InitAllJackpotDia(Node father, int index)
    {
        (m_Father, m_Index) = (father, index);
        MachineArt.Show(Covert, "JackpotDiaBg");
    }

    public void OnClickDiamond()
    {
        MachineArt.Play("JackPotClick");
        m_Father?.Send("OnClickDiamond", m_Index);
    }

    /// <param name="result">Found by the player, not only shown at the end.</param>
    public void DiamondResult(bool result, int tier)
    {
        if (m_IfOpen)
            return;
        m_IfOpen = true;
        BoxClick.SetActive(false);
        Covert.Enabled = false;
        Content.Node.SetActive(true);
        if (!MachineArt.Show(Content, $"JackpotDia{tier}") && tier >= 1 && tier <= Faces.Count)
            Content.SpriteName = Faces[tier - 1];
        Contentalpha?.PlayForward();
        if (!result)
            Content.Color = new(0.5f, 0.5f, 0.5f);
    }
}
