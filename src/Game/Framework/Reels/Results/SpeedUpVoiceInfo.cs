using Game.Framework.Engine;

namespace Game.Framework.Reels.Results;

/// <summary>What a column sounds like when it stops: the more bonuses or scatters so far, the higher the level.</summary>
public class SpeedUpVoiceInfo
{
    /// <summary>Slot index, symbol and level, by slot index.</summary>
    public Dictionary<int, int[]> voiceInfoMap = [];

    public SpeedUpVoiceInfo(string dataStr)
    {
        foreach (Fields item in new Fields(dataStr, ',', "speedUpVoice").Each('-'))
            voiceInfoMap[item.Int(0)] = [item.Int(0), item.Int(1), item.Int(2)];
    }

    /// <summary>The name of the sound, empty for none.</summary>
    public string GetColVioce(int col)
    {
        NewSlotModel model = NewSlotModel.Instance;
        if (voiceInfoMap.Count > 0)
            for (int row = model.GetColRowCount(col) - 1; row >= 0; row--)
            {
                if (!voiceInfoMap.TryGetValue(model.TramsfornIconColIndex(new(col, row)), out int[]? voice))
                    continue;
                string level = voice[2] is 2 or 3 ? voice[2].ToString() : "";
                if (voice[1] == NewSlotConst.IconType_12_Bonus)
                    return "SpcStopBon" + level;
                if (voice[1] == NewSlotConst.IconType_13_Scatter)
                    return "SpcStopSca" + level;
            }
        return "";
    }
}
