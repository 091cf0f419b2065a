using Game.Framework.Engine;

namespace Game.PlayTypes;

/// <summary>To begin a play type with: it does nothing, and says when each hook is called.</summary>
[Unused("to be copied")]
public class PlayType_Demo_pre : PlayTypeBase
{
    public override float InitExtendStart() => Tell(nameof(InitExtendStart));

    public override float InitExtendMiddle() => Tell(nameof(InitExtendMiddle));

    public override float InitExtendFinal() => Tell(nameof(InitExtendFinal));

    public override float StartResetExtendCallBackStart() => Tell(nameof(StartResetExtendCallBackStart));

    public override float StartResetExtendCallBackMiddle() => Tell(nameof(StartResetExtendCallBackMiddle));

    public override float StartResetExtendCallBackFinal() => Tell(nameof(StartResetExtendCallBackFinal));

    public override void FirstColStopCall() => Tell(nameof(FirstColStopCall));

    public override void OnePreStopCallBack(int colIndex) => Tell(nameof(OnePreStopCallBack));

    public override void OneStopCallBack(int colIndex) => Tell(nameof(OneStopCallBack));

    public override float AllStopCallBackExtendStart() => Tell(nameof(AllStopCallBackExtendStart));

    public override float AllStopCallBackExtendMiddle() => Tell(nameof(AllStopCallBackExtendMiddle));

    public override float AllStopCallBackExtendFinal() => Tell(nameof(AllStopCallBackExtendFinal));

    static float Tell(string hook)
    {
        Log.Info("PlayType_RizozozEvovo -> " + hook);
        return 0;
    }
}
