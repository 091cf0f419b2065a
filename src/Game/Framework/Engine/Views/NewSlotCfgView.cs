using Game.Framework.Reels.Layouts;

namespace Game.Framework.Engine.Views;

/// <summary>Shows wins and suspense the way the machine is configured.</summary>
public abstract class NewSlotCfgView : NewSlotView
{
    protected string missonName = "";
    protected TypeViewConfigVo _typeCfgVo = null!;

    public override void PlayTypeDefine()
    {
        missonName = Model.missonName;
        SetTypeDefineByCfg();
    }

    public void SetTypeDefineByCfg()
    {
        _typeCfgVo = Model.typeViewConfigVo;
        palyAllLineAnim = _typeCfgVo.isPalyAllLineAnim;
        winIconAmiType = _typeCfgVo.iconAnimType;
        playLineBorder = _typeCfgVo.playLineBorder;
    }

    public override void PlayWinLineAmi() => PlayWinLineAmi_Cfg();

    public void PlayWinLineAmi_Cfg()
    {
        if (_typeCfgVo.playWinLineType == WinLinePlayType.Together)
            PlayLineAnimTogether(palyAllLineAnim);
        else if (_typeCfgVo.playWinLineType == WinLinePlayType.OneByOne)
            PlayLineAnimOneByOne(palyAllLineAnim);
    }

    public override void OneStopCallBack(int colIndex) => OneStopCallBack_Cfg(colIndex);

    public virtual void OneStopCallBack_Cfg(int colIndex)
    {
        switch (_typeCfgVo.oneStopCallBackType)
        {
            case OneStopCallBackType.Custom:
                OneStopCustomCallBack(colIndex);
                break;
            case OneStopCallBackType.AnyLightSpeedup:
                OneStopCallBack_NewLightSpeedup(colIndex);
                break;
            case OneStopCallBackType.OnlyLastColHaveLight:
                OneStopCallBack_OnlyLastColHaveLight(colIndex);
                break;
            case OneStopCallBackType.NormalSpeedUpCheck:
                OneStopCallBack_NormalSpeedUpCheck(colIndex);
                break;
        }
    }
}
