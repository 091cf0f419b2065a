namespace Game.Events.ScratchCards;

/// <summary>
/// Part of each of the lobby's banners, which are made anew with every list of machines. On the first one it shows while the player has
/// scratch cards, as far as the banner's first half minute shows.
/// </summary>
public class ScratchHallBigBtn_pre : ViewBase
{
    const float checkMaxTime = 30;

    public Node root = null!;

    float checkTime;

    protected override void OnFrame()
    {
        root.SetActive(TokenEvent.Scratch is { IsOpen: true, Tokens: > 0 }
            && Node.Parent!.Name == $"Activity_{Missions.ActivityWindowDic.Keys.FirstOrDefault()}");
        Enabled = (checkTime += World.Delta) <= checkMaxTime;
    }

    public void OnClick() => Popups.F_ShowAlert(EM_AlertStyle.Scratch);
}
