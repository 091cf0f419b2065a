namespace Game.Framework.Engine;

/// <summary>Model of the configurable framework.</summary>
public partial class NewSlotModel : SingletonSimple<NewSlotModel>
{
    /// <summary>Stake of a spin.</summary>
    public long totalBet;

    /// <summary>Bet for each line, times the line multiplier.</summary>
    public long curSelMult;

    public int curLineNum;

    /// <summary>Multiples of the bet from which a win is written in purple, and in yellow.</summary>
    public List<int> labelRateColorLimitMap = [];

    public MissionDB.MissionInfo? curMission;

    /// <summary>What the last spin won.</summary>
    public long GetWin() => 0;
}
