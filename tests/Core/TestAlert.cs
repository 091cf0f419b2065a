using Game.Core;

namespace Tests.Core;

/// <summary>A popup that writes down what happens to it. Its parameter may be "close": it then closes while it is being shown.</summary>
public class TestAlert : AlertBase
{
    public static List<string> Diary { get; } = [];

    protected override void ShowAlert(string Parameter)
    {
        Diary.Add("show " + Parameter);
        if (Parameter == "close")
            Close();
    }

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
