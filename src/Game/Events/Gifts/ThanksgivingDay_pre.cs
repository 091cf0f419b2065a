/*
 * Runs the gift board from the record in Settings.thanksgivingData. BatchUpdate draws the gifts of
 * the current level, a click spends a pick, and PickCallback reads the reply and shows what the
 * gift held. A big prize leads to EndLevel, which shows either the way to the next level or the
 * final prize. Both end in BatchUpdate, which draws the board anew from the record.
 */
using System.Xml;
using static Game.Events.Gifts.ThanksgivingDay_Item_Type;

namespace Game.Events.Gifts;

/// <summary>The gift-picking board: five levels, each ended by the gift with its big prize. The last pays a final prize on top.</summary>
public class ThanksgivingDay_pre : EventBoard
{
    const int _maxPage = 5;

    /// <summary>What a gift holds.</summary>
    const int Nothing = 1, SmallPrize = 2, BigPrize = 3;

    /// <summary>
    /// Indexed by level - 1, so level 1 has trees and level 5 apples.
    /// </summary>
    static readonly ThanksgivingDay_Item_Type[] s_kinds = [Tree, Bottle, Socks, Box, Apple];

    /// <summary>Decoration of the winter theme.</summary>
    public Node snowRain = null!, oldMan = null!;

    /// <summary>Each holds the places of its gifts: "pos" and the gift's number.</summary>
    public Node[] levels = [];

    public Template prefab_item = null!;
    public Label winTxt = null!, barProgessTxt = null!;
    public Slider barProgess = null!;
    public Template alert_winSmallCoins_prefab = null!, alert_winBigCoins_prefab = null!, alert_winFinalCoins_prefab = null!, alert_goNext = null!;

    /// <summary>
    /// Keyed by the gift's number, which is also the index sent to the server.
    /// </summary>
    readonly Dictionary<int, ThanksgivingDay_Item_pre> _itemMap = [];

    protected override TokenEvent Event => TokenEvent.Gifts;

    static ThanksgivingData Record => Settings.thanksgivingData;

    protected override void Init()
    {
        base.Init();
        snowRain.SetActive(Record.type != 1);
        CheckTipsShow(GlobalDB.ThanksgivingDay_PlayTips);
    }

    protected override void BatchUpdate()
    {
        // Also brings the figure back after EndLevel has hidden it for the final prize.
        oldMan.SetActive(Record.type != 1);
        UpdatePageView(Record.step);
        // The cast keeps the fraction: step 2 gives 0.4, where a division of whole numbers would
        // give 0.
        Node.Vary(barProgess.Value, Record.step / (float)_maxPage, 0.5f, value => barProgess.Value = value);
        barProgessTxt.Text = $"{Record.step}/{_maxPage}";
        winTxt.Text = $"{Record.stepBonus:n0}";
        base.BatchUpdate();
    }

    /// <summary>
    /// Levels count from 1. A level outside the array returns before anything is destroyed, so the
    /// gifts that show stay.
    /// </summary>
    void UpdatePageView(int level)
    {
        if (level < 1 || level > levels.Length)
            return;
        foreach (ThanksgivingDay_Item_pre old in _itemMap.Values)
            old.Node.Destroy();
        _itemMap.Clear();
        foreach (Node place in levels[level - 1].Children)
        {
            // A place called "pos7" gives 7. Each child of a level must be named this way, as
            // int.Parse throws on anything else.
            int number = int.Parse(place.Name.Replace("pos", ""));
            // Gifts already picked get no item, so a level that was left halfway comes back with
            // only the rest.
            if (Record.GetBoxState(number) != 0)
                continue;
            _itemMap[number] = prefab_item.Create(place).Get<ThanksgivingDay_Item_pre>()!;
            _itemMap[number].SetInfo(s_kinds[level - 1], number, OnItemClick);
        }
    }

    void OnItemClick(int number)
    {
        ThanksgivingDay_Item_pre gift = _itemMap[number];
        // The gift is hidden by PlayClickEft before the reply is in; the action passed to Spend
        // shows it again.
        if (Spend("santaPick", "santaPick", (xml, document) => PickCallback(xml, document, gift), () => gift.Node.SetActive(true), ("index", number)))
            gift.PlayClickEft();
    }

    void PickCallback(string xml, XmlDocument? document, ThanksgivingDay_Item_pre gift)
    {
        (Record.pickRes, Record.finalBonus) = ("", 0);
        // The result and the final bonus are cleared first, so that those of the last pick can't
        // be paid again if this reply doesn't set them.
        Record.UpdateByPickRespond(xml, document);
        // The result starts with the kind, followed by the coins: "2-5000" is a small prize of
        // 5000.
        var result = new Fields(Record.pickRes ?? "", '-', "pickRes");
        // Takes in both prizes at once, while the notices count them one by one: 5000 and a final
        // 20000 are taken in as 25000 here.
        TakeIn(result.Long(1) + Record.finalBonus);
        switch (result.Int(0))
        {
            case BigPrize:      // the gifts that are left belong to a level that is over: the mask stays
                ShowPrize(alert_winBigCoins_prefab, result.Long(1), nameof(EndLevel));
                return;
            case SmallPrize:
                ShowPrize(alert_winSmallCoins_prefab, result.Long(1));
                break;
            case Nothing:
                Play("ChristmasNullClip");
                gift.PlayEmptyEft();
                break;
        }
        SetCanClick(true);
    }

    /// <param name="then">A method that follows it.</param>
    void ShowPrize(Template notice, long coins, string? then = null) => ShowSubAlert(notice, coins, () =>
    {
        // Runs when the player closes the notice. The method that follows is passed by name, hence
        // the nameof at the callers.
        CountCoins(coins);
        if (then != null)
            Invoke(then, 0.1f);
    });

    void EndLevel()
    {
        oldMan.SetActive(oldMan.ActiveSelf && Record.finalBonus < 1);
        // The bonus comes from the pick that ended the level. Below 1 there is no final prize, so
        // the notice leads on to the next level.
        if (Record.finalBonus < 1)
            ShowSubAlert(alert_goNext, 0, BatchUpdate);
        else
            ShowPrize(alert_winFinalCoins_prefab, Record.finalBonus, nameof(BatchUpdate));
    }
}
