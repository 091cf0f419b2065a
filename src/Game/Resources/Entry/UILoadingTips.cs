namespace Game.Resources.Entry;

/// <summary>Three lines on what a machine has to offer.</summary>
public class UILoadingTips : ViewBase
{
    public Label Lable1 = null!, Lable2 = null!, Lable3 = null!;

    protected override void OnStart()
    {
        if (Global.showHighLimeBetView)
            Node.SetActive(false);
    }

    /// <summary>Fills the lines for the current machine. What the machine is like stays unknown until its configuration is read.</summary>
    public bool CheckTipsCanShow()
    {
        Slots.SlotFrameworkType = "default";
        if (Machine is null)
            return false;
        string[]? tips = Find(Machine.name);
        (Lable1.Text, Lable2.Text, Lable3.Text) = tips is null ? ("", "", "") : (tips[1], tips[2], tips[3]);
        if (tips != null)
            return true;
        Slots.SlotFrameworkType = "NoLoadingTips";
        Node.SetActive(false);
        return false;
    }

    /// <summary>The row of a machine: its name and the three lines.</summary>
    static string[]? Find(string machine) => Assets.Text("Config/tips")?.Split('\n').Select(row => row.TrimEnd('\r').Split('\t'))
        .FirstOrDefault(row => row.Length == 4 && row[0] == machine);
}
