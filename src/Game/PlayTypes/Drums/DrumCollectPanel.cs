using Game.Framework.Engine;
using Game.Framework.Reels;

namespace Game.PlayTypes.Drums;

/// <summary>The drums that free spins have collected, and their four steps to the Grand.</summary>
public class DrumCollectPanel : Component
{
    public Label lb_freeSpin_nowCollect = null!, lb_freeSpin_moreCollect = null!, lb_freeSpin_info = null!;
    public List<Node> go_fcStates = [];
    public DrumTower tower = null!;

    /// <summary>Shows when the bet is too low for the Grand.</summary>
    public JackpotLock grandLock = null!;
    public float height;

    protected override void OnEnable() => tower.AddHeadroom(height);
    protected override void OnDisable() => tower.AddHeadroom(-height);

    public void ShowSpin(int number) => lb_freeSpin_info.Text = $"{number}/{NewSlotCtrl.FreeSpinTotalTime}";

    /// <summary>Steps that are taken get a tick, the next one a frame.</summary>
    public void Show(int steps, int collected, int needed)
    {
        (lb_freeSpin_nowCollect.Text, lb_freeSpin_moreCollect.Text) = (collected.ToString(), grandLock.Node.ActiveSelf ? "--" : needed.ToString());
        foreach ((int step, Node mark) in go_fcStates.Index())
        {
            mark.SetActive(step <= steps && steps <= go_fcStates.Count);
            mark.Find("kuang")?.SetActive(step == steps);
            mark.Find("gou")?.SetActive(step < steps);
        }
    }
}
