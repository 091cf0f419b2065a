using System.Numerics;

namespace Game.PlayTypes.Fish;

/// <summary>A fish, or the place for one.</summary>
public class CollectItem_Fish_pre : CollectItem
{
    public Node fish = null!;

    /// <summary>The glow behind a fish in its place.</summary>
    public Node bg = null!;

    Vector3 _originPos, _originScale;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_originPos, _originScale) = (Node.Position, Node.Scale);
        HideFish();
        SetBgShow(false);
    }

    public void ShowFish() => fish.SetActive(true);

    public void HideFish() => fish.SetActive(false);

    public void SetBgShow(bool isShow) => bg.SetActive(isShow);

    /// <summary>Back to its place, empty.</summary>
    public override void Hide()
    {
        (Node.Position, Node.Scale) = (_originPos, _originScale);
        HideIcon();
        HideFish();
        SetBgShow(false);
        base.Hide();
    }

    /// <summary>Lets the glow begin anew.</summary>
    public void ReActive()
    {
        if (!bg.ActiveSelf)
            return;
        SetBgShow(false);
        SetBgShow(true);
    }

    /// <summary>A fish keeps its depth wherever it flies.</summary>
    protected override Vector3 Local(Vector3 globalPos) => base.Local(globalPos) with { Z = _originPos.Z };
}
