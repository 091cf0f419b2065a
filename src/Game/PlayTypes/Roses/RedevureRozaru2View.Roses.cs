using Game.Framework.Engine.Views;
using Game.Framework.Reels;

namespace Game.PlayTypes.Roses;

/// <summary>Here: the roses, their values, and the copies of them that stand on the board from respin to respin.</summary>
public partial class RedevureRozaru2View
{
    const int redRoseSpIndex = 20, respinEmptySpIndex = 32;
    const string Flash = "RavudureVoruve_shan";
    const string roseIconLabelPath = "SlotFrameworkProject/Compoments/LabelRose", jackpotLabelPath = "SlotFrameworkProject/Compoments/LabelIcon",
        jackpotLabelAniPath = "SlotFrameworkProject/Compoments/IconJackpot";
    const float RoseDepth = -20;

    /// <summary>Jackpots by their code, from -1 down.</summary>
    static readonly string[] s_jackpotSprites = ["minor", "majon", "mega"];

    /// <summary>Every rose that stands, by its cell.</summary>
    readonly Dictionary<int, StandingRose> _roseMap = [];

    /// <summary>Symbols that show a jackpot, and flash when coins take its place.</summary>
    readonly HashSet<SlotIcon> _betIconLabelLs = [];

    /// <summary>Those that have got one in this spin, and its name.</summary>
    readonly List<(SlotIcon Icon, string Jackpot)> _jackpotLabelLs = [];

    /// <param name="value">Multiples of the total bet, or the code of a jackpot.</param>
    void SetIconLabel(SlotIcon? icon, int value)
    {
        if (!icon.Exists())
            return;
        if (value >= 1)
        {
            icon.ShowLabel(roseIconLabelPath, FunctionUtil.GetBetStr(value, out icon.LabelValue));
            if (_betIconLabelLs.Remove(icon))
                FlashLabel(icon, 0.5f);
        }
        else if (s_jackpotSprites.ElementAtOrDefault(-value - 1) is { } jackpot)
        {
            icon.ShowLabel(jackpotLabelPath);
            icon.GetLabel()!.Get<ChosenLook>()!.Show(jackpot);
            _betIconLabelLs.Add(icon);
            _jackpotLabelLs.Add((icon, jackpot));
        }
    }

    void FlashLabel(SlotIcon icon, float seconds)
    {
        if (icon.GetLabel()?.Find(Flash) is not { } flash)
            return;
        flash.Replay();
        PlaySound("RoseBetChange", needStopPreClip: false);
        After(seconds, () => flash.OrNull()?.SetActive(false));
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        if (Result is null || _playType140Parse is not { } roses)
            return;
        foreach ((int slot, int value) in roses.rosePreInfo.Where(rose => Model.FindIconColIndex(rose.slot)?.colIndex == colIndex))
            if (_roseMap.ContainsKey(slot))
                ChangeRoseToNormal(slot);
            else if (GetIconByIndex(slot) is { } icon)
            {
                _betIconLabelLs.Remove(icon);
                SetIconLabel(icon, value);
                AddToResetList(icon);
            }
        foreach (SlotIcon icon in Respins.IsInRespin ? slotColumns[colIndex].GetAllSlotIcons() : [])
            if (icon.GetIconIndex() == respinEmptySpIndex)
                icon.RefreshIcon(Model.GetRandomIcon(colIndex, false));
            else if (icon.GetIconIndex() == redRoseSpIndex)
                icon.HideGray();
    }

    float RevealJackpots()
    {
        foreach ((SlotIcon icon, string jackpot) in _jackpotLabelLs)
        {
            icon.HideLabel();
            Node reveal = Templates.Create(jackpotLabelAniPath, icon.Node)!;
            reveal.Find<ChosenLook>("donghua/jackpot/tu")?.Show(jackpot);
            PlaySound("JackpotApearClip", needStopPreClip: false);
            reveal.Destroy(1);
            After(1, icon.ReShowLabel);
        }
        return _jackpotLabelLs.Count > 0 ? 1.1f : 0;
    }

    void ChangeRoseToNormal(int slot)
    {
        if (GetIconByIndex(slot) is not { } icon)
            return;
        icon.Reset();
        icon.RefreshIcon(World.Random.Next(1, 8).ToString());
        if (!autoResetGray)
            icon.ShowGray(autoReset: false);
    }

    /// <summary>A copy of the symbol on one cell becomes the rose of another, or of the same.</summary>
    StandingRose? Stand(int from, int to, int value, bool isGolden)
    {
        if (GetIconByIndex(from)?.CloneIcon($"{redRoseSpIndex}", EffectView.Instance!.iconEftsLayer, RoseDepth) is not { } copy)
            return null;
        _roseMap.GetValueOrDefault(to)?.Icon.Node.Destroy();
        return _roseMap[to] = new(copy, isGolden) { Value = value };
    }

    void MoveRose(StandingRose rose, int to) => rose.Icon.Node.MoveTo(this.CellPlace(to, rose.Icon.Node.Parent!, RoseDepth), 1, Ease.InOutQuad);

    void CloneRedRose(int from, int to, int value)
    {
        if (Stand(from, to, value, isGolden: false) is not { } rose)
            return;
        After(0.3f, () => MoveRose(rose, to));
        rose.Play(StandingRose.Red);
        SetIconLabel(rose.Icon, value);
        After(1, rose.Rest);
    }

    /// <param name="needActive">It starts the respins, and says so before it turns golden; its border comes with their banner.</param>
    void CloneGlodenRose(int from, int to, int oldValue, int newValue, bool needActive = false)
    {
        if (Stand(from, to, newValue, isGolden: true) is not { } rose)
            return;
        After(0.3f, () => MoveRose(rose, to));
        SetIconLabel(rose.Icon, oldValue);
        if (needActive)
            rose.Play(StandingRose.Active);
        After(needActive ? 1 : 0, () => TurnGold(rose, withBorder: !needActive));
    }

    void TurnGold(StandingRose rose, bool withBorder)
    {
        rose.Play(StandingRose.TurnGold);
        After(1, () =>
        {
            rose.Play(StandingRose.Golden);
            SetIconLabel(rose.Icon, rose.Value);
            foreach (StandingRose golden in _roseMap.Values.Where(other => other.IsGolden))
                golden.Icon.ResetIconAniFrame();
            if (withBorder)
                SetGlodenRoseLineBorder();
        });
    }

    /// <summary>Golden roses that touch share one outline.</summary>
    void SetGlodenRoseLineBorder()
    {
        foreach ((int slot, StandingRose rose) in _roseMap.Where(standing => standing.Value.IsGolden))
        {
            rose.Icon.ShowLineBorder(true, Ends(FindIconType.Left), Ends(FindIconType.Right), Ends(FindIconType.Top), Ends(FindIconType.Bottom));

            bool Ends(FindIconType side) => _roseMap.GetValueOrDefault(FindAroundIconIndex(slot, side)) is not { IsGolden: true };
        }
    }

    /// <summary>The roses of respins that were left.</summary>
    void ResetRespin()
    {
        MissionDB.MissionInfo machine = Model.curMission!;
        List<int> golden = new Fields(machine.GlodenRoseInfo ?? "", ',', "GlodenRoseInfo").Ints();
        foreach (Fields rose in new Fields(machine.RoseInfo ?? "", ',', "RoseInfo").Each('~').Where(rose => rose.Has(1)))
            Plant(rose.Int(0), rose.Int(1), golden.Contains(rose.Int(0)));
        SetGlodenRoseLineBorder();
        if (machine.New_JackpotTotal >= 1)
            PlayRespinWinTween(machine.New_JackpotTotal, 0, showLabelEft: false);
    }

    /// <summary>A rose takes the place of the symbol on its cell.</summary>
    void Plant(int slot, int value, bool isGolden)
    {
        if (isGolden)
            CloneGlodenRose(slot, slot, value, value);
        else
            CloneRedRose(slot, slot, value);
        ChangeRoseToNormal(slot);
    }

    void ClearRose()
    {
        foreach (StandingRose rose in _roseMap.Values)
        {
            rose.Icon.Reset();
            rose.Icon.Node.Destroy();
        }
        _roseMap.Clear();
        _betIconLabelLs.Clear();
    }
}
