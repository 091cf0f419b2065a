namespace Game.PlayTypes.Diamonds;

/// <summary>A diamond, or the place for one.</summary>
public class CollectItem_pre : CollectItem
{
    public Node diamonObj = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        HideDiamon();
    }

    public void ShowDiamon() => diamonObj.SetActive(true);

    public void HideDiamon() => diamonObj.SetActive(false);

    public void Reset()
    {
        HideIcon();
        ShowDiamon();
    }

    public override void Hide()
    {
        Reset();
        base.Hide();
    }
}
