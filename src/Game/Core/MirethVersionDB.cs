namespace Game.Core;

/// <summary>Which steps of the first guide the player of edition 900 has done. A step goes by the event that it waits for.</summary>
public class MirethVersionDB
{
    /// <summary>A step is being shown.</summary>
    public bool MirethGuid_State_Ing;

    public bool HadGuideSpin => CheckHadGuide(EM_GAMEEVENT.MirethGuide_SPin);
    public bool HadGuideJWJ => CheckHadGuide(EM_GAMEEVENT.MirethGuide_JWJ);
    public bool HadGuideMaxBet => CheckHadGuide(EM_GAMEEVENT.MirethGuide_MaxBet);
    public bool HadGuideIncreaseBet => CheckHadGuide(EM_GAMEEVENT.MirethGuide_IncreaseBet);
    public bool HadGuideDecreaseBet => CheckHadGuide(EM_GAMEEVENT.MirethGuide_DecreaseBet);
    public bool HadGuideInfoBtn => CheckHadGuide(EM_GAMEEVENT.MirethGuide_InfoBtn);

    bool HadAllButJWJ => HadGuideSpin && HadGuideMaxBet && HadGuideIncreaseBet && HadGuideDecreaseBet && HadGuideInfoBtn;

    public bool IsGameGuideOver => HadAllButJWJ && HadGuideJWJ;

    /// <summary>There is nothing left to explain until the bonus can be taken.</summary>
    public bool IsWalkOver => !MirethGuid_State_Ing && HadAllButJWJ && (HadGuideJWJ || !DB.IsCanTapJWJ);

    /// <summary>The bonus button is the last step.</summary>
    public bool CanFirstJWJ => HadAllButJWJ && !HadGuideJWJ;

    public void SetHadGuide(EM_GAMEEVENT guideTyp) => World.Current.Settings.Set(Key(guideTyp), "1");

    public bool CheckHadGuide(EM_GAMEEVENT guideTyp) => World.Current.Settings.Text(Key(guideTyp)) == "1";

    static string Key(EM_GAMEEVENT step) => "MirethGuide_" + (int)step;
}
