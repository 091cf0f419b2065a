using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.MoneyWheel;

/// <summary>Wilds that multiply, and five jackpots, of which the one that is won lights up.</summary>
public class PlayType_ZeduzEradu_Normal_pre : ShowPlayType
{
    const string GoodLuck = "Good Luck!";
    const int LightEffect = 5;

    public Label _tipsLabel = null!;

    /// <summary>The lit plates, from the Mini to the Grand.</summary>
    public List<Node> ActiveEft = [];

    public override void FirstShowCallBack() => (slotView.Node.Position, slotView.Node.Scale) = (new(0, -74.75f, -10), new(1.04f, 1.04f, 1));

    public override float InitExtendStart()
    {
        Model.SpinResultChangeAction = ChangeIconRate;
        _tipsLabel.Text = GoodLuck;
        return 0;
    }

    static void ChangeIconRate(SpinResultData result)
    {
        foreach ((int rate, int[] slots) in result.Play<PlayType190Parse>()?.rateIconMap ?? [])
            RateSymbols.Put(result, rate, slots);
    }

    public override float StartResetExtendCallBackStart()
    {
        _tipsLabel.Text = FreeSpins.IsEnterFreespin || FreeSpins.IsInFreespin && !FreeSpins.IsOuterFreespin ? "Free spins in play. Good luck!" : GoodLuck;
        return 0;
    }

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (FreeSpins.IsOuterFreespin)
            _tipsLabel.Text = GoodLuck;
        return 0;
    }

    public override void OneStopCallBack(int colIndex)
    {
        if (!Respins.IsInRespin || Respins.IsEnterRespin)
            slotView.ColSpeedUpEft(colIndex, (int)PlayType.Type_155_ZoredovOdir2_JiaSu);
    }

    public override float AllStopCallBackExtendStart()
    {
        if (Result?.Play<PlayType192Parse>() is not { jackpotWinType: < 0 and var code })
            return 0;
        Sound("lightUpClip");
        if (ActiveEft.ElementAtOrDefault(-code - 1) is { } plate)
            StartRoutine(LightUp(plate));
        return 6;
    }

    IEnumerator<Wait> LightUp(Node plate)
    {
        const float Searching = 2.5f;
        foreach (Node each in ActiveEft.Concat(ActiveEft))      // all flash in turn, twice in two seconds
        {
            each.SetActive(true);
            yield return Wait.Seconds(1f / ActiveEft.Count);
            each.SetActive(false);
        }
        EffectView.Instance!.customEftPrefab[LightEffect].CreateAt(Node, plate.PlaceIn(Node, -30) with { X = 0 }).Destroy(Searching);
        _tipsLabel.Text = GoodLuck;
        yield return Wait.Seconds(Searching);
        plate.SetActive(true);
        Sound("lightUpAfterClip");
        yield return Wait.Seconds(2);
        plate.SetActive(false);
    }
}
