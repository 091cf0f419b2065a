using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Engine.Views;
using Game.Framework.Reels;

namespace Game.PlayTypes.RewardReel;

/// <summary>Reels whose fourth is a reward: it lights up when it multiplies a win or brings a jackpot.</summary>
public class Vodeder7772View : NewSlotFlowView
{
    const int RewardColumn = 3, JackpotEffect = 0, RateEffect = 1;

    Node? _eft;

    public override void FirstShowCallBack() => (Node.Position, Node.Scale) = (new(0, 49.1f, -10), Vector3.One);

    public override void HandlerInBridgeFlow_EventType_One() => HandlerInBridgeFlowEnd_EventType_One(0);

    public override float StartResetExtendCallBackStart()
    {
        IsNeedHandlerInBridgeFlow_EventType_One = true;
        FunctionUtil.DestroyObj(ref _eft);
        return 0;
    }

    public override float AllStopCallBackExtendStart()
    {
        bool hasJackpot = NewSlotCtrl.Instance!.CheckJackPot();
        if (hasJackpot)
            PlaySound("jackpotActiveClip");
        else if (!NewSlotCtrl.CheckTextureExist("tx_zjgx_4x4") || !IsWinRate)
            return 0;
        _eft = EffectView.Instance!.customEftPrefab[hasJackpot ? JackpotEffect : RateEffect].CreateAt(slotColumns[RewardColumn].Node, new(0, 0, -100));
        return 2;
    }

    static bool IsWinRate => Result is { } result && result.Play<PlayType172Parse>() is { type: >= 1 }
        && (result.win > 0 || Model.ColCount is >= 2 and <= 5 && result.ColLightCheck(Model.ColCount - 1));
}
