using System.Numerics;

namespace Game.PlayTypes.Claws;

/// <summary>A box that turns over to show a claw, coins or more picks; in grey when it wasn't picked.</summary>
public class Zurevozarer_bonus_griditem : Component
{
    public TouchArea button = null!;

    /// <summary>The closed face, and the picture and words of the open one.</summary>
    public Node back = null!;
    public Sprite content = null!;
    public Label countLabel = null!;

    public bool isOpen;

    Action? _onClickCallBack;

    public void Reset()
    {
        back.SetActive(true);
        (button.Enabled, isOpen, Node.Scale) = (true, false, Vector3.One);
    }

    public void SetClickCallBack(int index, Action<int> callBack) => _onClickCallBack = () => callBack(index);

    public void OnBoxClick()
    {
        if (_onClickCallBack is null)
            return;
        button.Enabled = false;
        _onClickCallBack();
    }

    public void ShowClaw(bool gray) => Show("Claw", "", gray);

    public void ShowCoin(long count, bool gray) => Show("MoneyBag", count.ToString("n0"), gray);

    public void ShowPickTime(int time, bool gray) => Show("Key", $"+{time} PICKS", gray);

    void Show(string picture, string words, bool gray) =>
        (content.SpriteName, content.Gray, countLabel.Text, countLabel.Color) = (picture, gray, words, gray ? new(0.6f, 0.6f, 0.6f) : Color.White);

    public void TurnFront(float duration)
    {
        isOpen = true;
        Turn(duration, isClosed: false);
    }

    public void TurnBack(float duration) => Turn(duration, isClosed: true);

    void Turn(float duration, bool isClosed) => Node.Vary(0, MathF.PI, duration, angle =>
    {
        Node.Scale = new(MathF.Abs(MathF.Cos(angle)), 1, 1);
        if (angle >= MathF.PI / 2)
            back.SetActive(isClosed);
    }, Ease.Linear);
}
