namespace Game.Shop;

/// <summary>The prize for a full set of lucky stickers, shown inside the shop.</summary>
public class Alert_LuckySticker_pre : ViewBase
{
    public Label reword = null!;

    Action? _closeCallBack;

    public void ShowCall(long reward, Action onClose)
    {
        reword.Text = $"{reward:n0}";
        _closeCallBack = onClose;
    }

    public void OnClickClose()
    {
        Action? onClose = _closeCallBack;
        _closeCallBack = null;
        onClose?.Invoke();
        Node.Destroy();
    }
}
