using System.Numerics;

namespace Game.Quests.Tasks;

/// <summary>A task of the window with the bar of the week: locked, under way, finished or collected.</summary>
public class DailyMission_2_pre : TaskBox
{
    const int DigitWidth = 28, DigitHeight = 40;

    public Node Go_LockState = null!, CollectState = null!, Go_Done = null!, Sprite_Title = null!;
    public string numberAtlasPrePath = "Game/NewUI/NewTask2";
    public Clip? GetRewordSound;

    Node? m_number;

    /// <summary>True when the task has been collected.</summary>
    public bool Refresh()
    {
        ShowTask(task => task.completeProgess);
        if (DailyTask.type is not ("1" or "2" or "3"))
            ProgressLable.Text = $"{(DailyTask.targetTask == 0 ? 0 : DailyTask.completeProgess * 100 / DailyTask.targetTask)}%";
        Node.Find("Layer_0/Progress/hezi02")!.SetActive(!FunctionUtil.IsVerticalVersion());
        Node.Find("Layer_0/Progress/hezi02_s")!.SetActive(FunctionUtil.IsVerticalVersion());

        string status = DailyTask.status;
        if (status == "-1")
            Describe.Text = "UNLOCK\nBY COMPLETING\nPREVIOUS\nMISSION";
        Go_LockState.SetActive(status == "-1");
        Progress.Node.SetActive(status == "0");
        WorkingState.SetActive(status == "0");
        FinshedState.SetActive(status == "1");
        CollectState.SetActive(status == "2");
        Go_Done.SetActive(status is "1" or "2");
        m_number ??= DrawNumber(index_ + 1);
        return status == "2";
    }

    Node DrawNumber(int number)
    {
        Node digits = FunctionUtil.AddSpriteNumber2(number, numberAtlasPrePath, "number_", Sprite_Title.Parent!, Vector3.One, DigitWidth, DigitHeight);
        digits.Position = new(60, 2.36f, 0);
        Sprite_Title.Position = new(-DigitWidth / 2 * number.ToString().Length, -0.2f, 0);
        return digits;
    }

    public void OnClickCollect()
    {
        if (FatherObj is not DailyTasks2_pre window)
            return;
        Play(GetRewordSound);
        window.OnClickCollect(index_, () =>
        {
            FinshedState.SetActive(false);
            CollectState.SetActive(true);
        });
    }
}
