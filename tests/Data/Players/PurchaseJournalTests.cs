using Game.Data.Players;
using Tests.Rig;

namespace Tests.Data.Players;

public sealed class PurchaseJournalTests : IDisposable
{
    readonly GameRig m_rig = new();

    SettingDB Journal => m_rig.DB.m_SettingDB;
    string File => Journal.m_PurchasePath;

    public void Dispose() => m_rig.Dispose();

    static SettingDB.PuchaseInfo Purchase(string receipt, int type = 3) =>
        new() { PurchaseType = type, PurchaseValue1 = receipt, PurchaseValue2 = "sign", PurchaseValue3 = "SHOP", PurchaseValue4 = "pack" };

    IEnumerable<string> Receipts => Journal.m_PurchaseFile.Select(purchase => purchase.PurchaseValue1);

    [Fact]
    public void Purchases_are_written_as_ever()
    {
        Journal.AddPurchase(Purchase("{}"));
        Journal.AddPurchase(Purchase("", 1));
        Assert.Equal("3~{}~sign~SHOP~pack;1~~sign~SHOP~pack\n", System.IO.File.ReadAllText(File));
    }

    [Theory]
    [InlineData("""{"a":"x;3~y"}""")]
    [InlineData("{\n\"a\":1}")]
    [InlineData("base64:x")]
    [InlineData("päck~")]
    public void A_value_with_separators_reads_back_whole(string receipt)
    {
        Journal.AddPurchase(Purchase(receipt));
        Journal.AddPurchase(Purchase("second"));

        Journal.LoadPurchaseInfo();

        Assert.Equal([receipt, "second"], Receipts);
        Assert.True(Journal.IfLastPurchase());
    }

    [Theory]
    [InlineData("3~{}~sign~SHOP~pack", "{}")]
    [InlineData("""3~{"a":"x;y~z"}~sign~SHOP~pack;1~b~sign~SHOP~pack""", """{"a":"x;y~z"}|b""")]
    [InlineData("3~receipt~sign~AD~no.ads.499~more", "receipt")]
    [InlineData("\n", "")]
    public void Files_of_older_versions_read(string text, string receipts)
    {
        System.IO.File.WriteAllText(File, text);
        Journal.LoadPurchaseInfo();
        Assert.Equal(receipts, string.Join('|', Receipts));
    }

    [Theory]
    [InlineData("3~a~sign~SHOP~pack;3~half~si", "a")]
    [InlineData("nonsense\n3~a~sign~SHOP~pack", "a")]
    [InlineData("99999999999~x~sign~SHOP~pack;3~a~sign~SHOP~pack", "a")]
    public void What_cannot_be_read_is_set_aside_and_the_rest_stays_pending(string text, string receipt)
    {
        System.IO.File.WriteAllText(File, text);

        Journal.LoadPurchaseInfo();
        Journal.LoadPurchaseInfo();

        m_rig.Forgive($"1 of the pending purchases can't be read; they are kept in {File}.broken");

        Assert.Equal([receipt], Receipts);
        Assert.True(System.IO.File.Exists(File + ".broken"));
    }
}
