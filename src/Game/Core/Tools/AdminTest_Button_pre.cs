namespace Game.Core.Tools;

/// <summary>A button of the tester's panel, which it tells its number.</summary>
public class AdminTest_Button_pre : ViewBase
{
    int myIndex;
    Action<int>? _callBack;

    public void SetInfo(int index, Action<int> callBack) => (myIndex, _callBack) = (index, callBack);

    public void OnClick() => _callBack?.Invoke(myIndex);
}
