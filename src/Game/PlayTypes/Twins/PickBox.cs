namespace Game.PlayTypes.Twins;

/// <summary>A box with a number of respins in it.</summary>
public class PickBox : Component
{
    public Node lid = null!, light = null!;
    public Label number = null!;

    public void Open(int spins, bool isWon)
    {
        lid.SetActive(false);
        light.SetActive(isWon);
        number.Text = $"+{spins}";
        number.Node.SetActive(true);
        Node.Alpha = isWon ? 1 : 0.45f;
    }
}
