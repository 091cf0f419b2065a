using Game.Features;
using Game.Framework.Reels;

namespace Game.Framework.Engine;

/// <summary>What a machine of the configurable framework knows: its configuration, its bet and the last result. Each visit has its own.</summary>
public partial class NewSlotModel : SingletonSimple<NewSlotModel>
{
    /// <summary>How large the last win was.</summary>
    public EM_WinRewardAudioStyle EM_WinRewardAudioStyle;

    public MissionDB.MissionInfo? curMission;

    /// <summary>The machine's name in lower case.</summary>
    public string missonName = "";

    public int curMissonId;

    /// <summary>Bet on one line, times the line multiplier.</summary>
    public long curSelMult;

    /// <summary>Stake of a spin.</summary>
    public long totalBet;

    public int curLineNum;

    /// <summary>Seconds before a column stops that is to be watched.</summary>
    public float defaultColSpeedUpInternal = 2;

    /// <summary>Special symbols sound when they land.</summary>
    public bool playIconAppearSound = true;

    public void LoadMissionData(MissionDB.MissionInfo machine)
    {
        curMission = machine;
        if (machine.New_RespinLeftTime >= 0 && machine.New_RespinTotalTime >= 0)
            (RespinManager.Instance.respinLeftTime, RespinManager.Instance.respinTotalTime) =
                (machine.New_RespinLeftTime, machine.New_RespinTotalTime);
        ramdomIconLs = new Fields(machine.icon ?? "", ',', "icon").Ints();
        colOffRangeLsMap = machine.IconOut;
        iconOutOffFreeSpin = machine.IconOutFreeSpin;
    }

    protected override void OnDestroy() => Style.SlotIconLabelScale = new(Style.DefaultScale);
}
