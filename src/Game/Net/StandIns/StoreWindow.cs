using System.Xml;

namespace Game.Net.StandIns;

/// <summary>The sandbox store's question. It stands above everything and goes with its scene.</summary>
public class StoreWindow : AskingWindow<StoreAnswer>
{
    public Label? Product;

    /// <summary>What it is, and its price.</summary>
    public Label? Goods, Price;

    /// <summary>What a tester sees of it, and his answers.</summary>
    public Node? Testers;

    protected override StoreAnswer Refusal => StoreAnswer.Declined;

    public static void Open(string pid, Action<StoreAnswer> answer)
    {
        if (Ask<StoreWindow>("Phone/StoreWindow", answer, StoreAnswer.Failed) is not { } window)
            return;
        window.Testers?.SetActive(SandboxStore.HasTesters);
        window.Product?.Text = pid;
        Post("getStoreItem", window.ShowItem, ("pid", pid));
    }

    void ShowItem(string xml, XmlDocument? document)
    {
        if (!this.Exists() || !Reply.Open(xml, document, out Reply root) || root["item"] is not { Exists: true } item)
            return;
        Goods?.Text = item.Text("title");
        Price?.Text = "$" + item.Text("price");
    }

    public void OnClickBuy() => Answer(StoreAnswer.Bought);

    public void OnClickDecline() => Answer(Refusal);

    public void OnClickFail() => Answer(StoreAnswer.Failed);

    public void OnClickNoAnswer() => Answer(StoreAnswer.None);
}
