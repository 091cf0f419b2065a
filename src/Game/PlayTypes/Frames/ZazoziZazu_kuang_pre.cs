namespace Game.PlayTypes.Frames;

/// <summary>A frame with a look for each of its three kinds.</summary>
public class ZazoziZazu_kuang_pre : Component
{
    public Node Kuang1 = null!, Kuang2 = null!, Kuang3 = null!, Eff = null!;

    public void ChangeKuang(int kind)
    {
        Eff.Replay();
        if (kind is < 1 or > 3)
            return;
        Kuang1.SetActive(kind == 1);
        Kuang2.SetActive(kind == 2);
        Kuang3.SetActive(kind == 3);
    }
}
