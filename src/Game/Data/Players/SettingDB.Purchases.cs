using System.Text;
using System.Text.RegularExpressions;
using Game.Net.StandIns;

namespace Game.Data.Players;

/// <summary>The journal of purchases that the server has not confirmed yet. It outlives a crash.</summary>
public partial class SettingDB
{
    public class PuchaseInfo
    {
        /// <summary>1 piggy bank, 3 shop pack or offer.</summary>
        public int PurchaseType;

        /// <summary>The store's receipt and its signature.</summary>
        public string PurchaseValue1 = "", PurchaseValue2 = "";

        /// <summary>Tag and product id of a shop pack; product id and tag of the piggy bank.</summary>
        public string PurchaseValue3 = "", PurchaseValue4 = "";
    }

    /// <summary>Oldest first.</summary>
    public List<PuchaseInfo> m_PurchaseFile = [];

    public string m_PurchasePath = "";

    public void AddPurchase(PuchaseInfo Infos)
    {
        m_PurchaseFile.Add(Infos);
        SavePurchaseInfo();
    }

    /// <summary>The server has confirmed the purchase of this receipt.</summary>
    public void DeletePurchase(string receipt)
    {
        if (m_PurchaseFile.RemoveAll(purchase => purchase.PurchaseValue1 == receipt) > 0)
            SavePurchaseInfo();
    }

    /// <summary>Drops the newest record.</summary>
    public void DeleteEndPurchase() => DeletePurchaseAt(m_PurchaseFile.Count - 1);

    /// <summary>Drops the oldest record.</summary>
    public void DeleteLastPurchase() => DeletePurchaseAt(0);

    void DeletePurchaseAt(int index)
    {
        if (m_PurchaseFile.Count == 0)
            return;
        m_PurchaseFile.RemoveAt(index);
        SavePurchaseInfo();
    }

    /// <summary>The oldest record.</summary>
    public PuchaseInfo? GetLastPurchase() => m_PurchaseFile.FirstOrDefault();

    public bool IfLastPurchase() => m_PurchaseFile.Count > 0;

    /// <summary>
    /// Writes down what the store has taken money for and the game hasn't finished: it was killed, or the purchase of a wheel got lost.
    /// The store signs all of them again, as its key may have changed since.
    /// </summary>
    internal void AdoptPurchases()
    {
        foreach (string receipt in SandboxStore.Unfinished)
            if (m_PurchaseFile.Find(purchase => purchase.PurchaseValue1 == receipt) is { } known)
                known.PurchaseValue2 = Seal.Of(receipt);
            else
                AddPurchase(new()
                {
                    PurchaseType = 3,
                    PurchaseValue1 = receipt,
                    PurchaseValue2 = Seal.Of(receipt),
                    PurchaseValue4 = SandboxStore.ProductOf(receipt),
                });
    }

    /// <summary>Marks a field that holds a separator and is written in Base64 for that.</summary>
    const string Packed = "base64:";

    /// <summary>A ";" that ends a record: the next one begins with its type. Older versions wrote receipts as they came, with any ";" in them.</summary>
    [GeneratedRegex(@";(?=\d+~)")]
    private static partial Regex RecordEnd { get; }

    public void SavePurchaseInfo() => new ConfigHelper().F_SaveFileInfo(m_PurchasePath, GetSavPurchaseFileStr(), false);

    public string GetSavPurchaseFileStr() => string.Join(';', m_PurchaseFile.Select(purchase => string.Join('~', purchase.PurchaseType,
        Pack(purchase.PurchaseValue1), Pack(purchase.PurchaseValue2), Pack(purchase.PurchaseValue3), Pack(purchase.PurchaseValue4))));

    static string Pack(string value) => value.AsSpan().IndexOfAny("~;\r\n") < 0 && !value.StartsWith(Packed)
        ? value
        : Packed + Convert.ToBase64String(Encoding.UTF8.GetBytes(value));

    static string Unpack(string field) =>
        field.StartsWith(Packed) ? Encoding.UTF8.GetString(Convert.FromBase64String(field[Packed.Length..])) : field;

    /// <summary>What can't be read is set aside, the rest stays pending.</summary>
    public void LoadPurchaseInfo()
    {
        m_PurchaseFile.Clear();
        List<string> broken = [];
        foreach (string record in ReadRecords())
            try
            {
                m_PurchaseFile.Add(ReadPurchase(record));
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                broken.Add(record);
            }
        if (broken.Count > 0)
        {
            string aside = m_PurchasePath + ".broken";
            new ConfigHelper().F_SaveFileInfo(aside, string.Join('\n', broken), true);
            Log.Error($"{broken.Count} of the pending purchases can't be read; they are kept in {aside}");
        }
        if (broken.Count > 0 || !File.Exists(m_PurchasePath))
            SavePurchaseInfo();
    }

    IEnumerable<string> ReadRecords()
    {
        var file = new ConfigHelper();
        try
        {
            file.F_ReadSavFile(m_PurchasePath);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The pending purchases can't be read from {m_PurchasePath}", error);
        }
        for (int line = 0; line < file.V_SavLineNum; line++)
            if (file.F_GetSavFileByLine(line) is { Length: > 0 } text)
                foreach (string record in RecordEnd.Split(text))
                    yield return record;
    }

    /// <summary>
    /// The receipt, second of the fields, may hold "~" in files of older versions: it then ends with its brace. Whatever stands
    /// behind the product doesn't count.
    /// </summary>
    static PuchaseInfo ReadPurchase(string record)
    {
        string[] fields = record.Split('~');
        if (fields.Length < 5)
            throw new FormatException($"only {fields.Length} fields");
        int next = 2;
        while (fields[1].StartsWith('{') && !fields[next - 1].EndsWith('}') && next < fields.Length - 3)
            next++;
        return new()
        {
            PurchaseType = int.Parse(fields[0]),
            PurchaseValue1 = Unpack(string.Join('~', fields[1..next])),
            PurchaseValue2 = Unpack(fields[next]),
            PurchaseValue3 = Unpack(fields[next + 1]),
            PurchaseValue4 = Unpack(fields[next + 2]),
        };
    }
}
