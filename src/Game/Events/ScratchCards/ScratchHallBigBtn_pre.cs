namespace Game.Events.ScratchCards;

/// <summary>Sits on the lobby's first banner while the player has scratch cards, as far as the lobby's first half minute shows.</summary>
public class ScratchHallBigBtn_pre : ViewBase
{
    const float checkMaxTime = 30;

    public Node root = null!;
    public float _depth = -150;

    float checkTime;

    protected override void OnFrame()
    {
        CheckShow();
        Enabled = (checkTime += World.Delta) <= checkMaxTime;
    }

    void CheckShow()
    {
        Node? banner = TokenEvent.Scratch.Tokens > 0 ? World.Find($"Activity_{Missions.ActivityWindowDic.Keys.FirstOrDefault()}") : null;
        root.SetActive(banner != null);
        if (banner is null || Node.Parent == banner)
            return;
        Node.SetParent(banner);
        Node.Position = new(0, 0, _depth);
    }

    public void OnClick() => Popups.F_ShowAlert(EM_AlertStyle.Scratch);
}
