namespace Game.Framework.Engine;

/// <summary>What the configurable framework knows of the machine being played.</summary>
public partial class NewSlotModel : SingletonSimple<NewSlotModel>
{
    public int curLineNum;

    /// <summary>Bet on one line, times the machine's line multiplier.</summary>
    public long curSelMult;

    public long totalBet;
}
