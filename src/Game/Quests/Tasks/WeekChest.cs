namespace Game.Quests.Tasks;

/// <summary>A chest on the bar of the week: out of reach, ready, open or emptied.</summary>
public class WeekChest : Component
{
    const int Ready = 1, Emptied = 2;

    public void Show(int status)
    {
        Node.ShowLook(status == Ready ? Look("baoxiang_guan") : status == Emptied ? "Complete" : "Sprite");
        Node.Get<TouchArea>()!.Enabled = status == Ready;
    }

    public void SetOpen(bool isOpen) => Node.ShowLook(Look(isOpen ? "baoxiang_kai" : "baoxiang_guan"));

    static string Look(string name) => FunctionUtil.IsVerticalVersion() ? name + "_s" : name;
}
