namespace Game.Resources.Entry;

/// <summary>Covers the lobby while a machine is being entered: its icon flies to the middle, and three lines tell what it has.</summary>
public class SlowLoading_pre : ViewBase
{
    /// <summary>Takes the icon that flies; the lobby finds it by its name.</summary>
    public Node Img_MissionIconNew = null!;

    /// <summary>Landscape, portrait.</summary>
    public List<Node> Bg = [];

    public Node UILoadingTips = null!;

    /// <summary>Comes up from below, carried by its tween.</summary>
    public Node DownProgress = null!;

    [Unused("it stands in the background")]
    public Node? Loig;

    protected override void OnCreate() => Img_MissionIconNew.Name = nameof(Img_MissionIconNew);

    protected override void OnStart()
    {
        bool portrait = DB.IsVerticalMission;
        for (int i = 0; i < Bg.Count; i++)
            Bg[i].SetActive(i == (portrait ? 1 : 0));
        Log.Info(portrait ? "Portrait machine" : "Landscape machine");
        Img_MissionIconNew.SetActive(!portrait);
        if (portrait && Loig != null)
            (Loig.Scale, Loig.Position) = (new(2), new(0, 0, -501));
        if (portrait)
            DownProgress.Scale = default;
        else
            RaiseProgress();

        UILoadingTips.Get<UILoadingTips>()?.CheckTipsCanShow();
        UILoadingTips.SetActive(Slots.SlotFrameworkType == "default");
    }

    void RaiseProgress()
    {
        if (DownProgress.Get<TweenPosition>() is not { } rise)
            return;
        (rise.From, rise.To) = (new(0, -600, -20), new(0, -100, -20));
        rise.ResetToStart();
        rise.PlayForward();
    }
}
