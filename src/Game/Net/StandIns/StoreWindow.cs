namespace Game.Net.StandIns;

/// <summary>The sandbox store's question. It stands above everything and goes with its scene.</summary>
public class StoreWindow : PhoneWindow
{
    public Label? Product;

    /// <summary>What a tester sees of it, and his answers.</summary>
    public Node? Testers;

    Action<StoreAnswer>? m_answer;

    public static void Open(string pid, Action<StoreAnswer> answer)
    {
        if (Create<StoreWindow>("Phone/StoreWindow") is not { } window)
        {
            answer(StoreAnswer.Failed);
            return;
        }
        window.m_answer = answer;
        window.Testers?.SetActive(SandboxStore.HasTesters);
        if (window.Product != null)
            window.Product.Text = pid;
    }

    public void OnClickBuy() => Answer(StoreAnswer.Bought);

    public void OnClickDecline() => Answer(StoreAnswer.Declined);

    public void OnClickFail() => Answer(StoreAnswer.Failed);

    public void OnClickNoAnswer() => Answer(StoreAnswer.None);

    protected override void GoBack() => OnClickDecline();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Answer(StoreAnswer.Declined);
    }

    void Answer(StoreAnswer answer)
    {
        Action<StoreAnswer>? waiting = m_answer;
        m_answer = null;
        Node.Destroy();
        waiting?.Invoke(answer);
    }
}
