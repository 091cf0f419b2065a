namespace Game.Quests.Collecting;

/// <summary>The way to the collection, which begins with the daily tasks.</summary>
public class CollectionButton : ViewBase
{
    public Node Main = null!;

    protected override void OnFrame() => Main.SetActive(Player.V_Level >= Player.TasksOpenLvl);

    public void OnClick() => Popups.F_ShowAlert(EM_AlertStyle.CollectMission);
}
