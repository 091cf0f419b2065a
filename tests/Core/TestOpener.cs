using Engine;
using Game.Core;

namespace Tests.Core;

/// <summary>Somebody who opens popups and is told their results.</summary>
public class TestOpener : Component
{
    public Action Then { get; set; } = () => { };

    void Closed(EM_AlertRetVal result)
    {
        TestAlert.Diary.Add("told " + result);
        Then();
    }
}
