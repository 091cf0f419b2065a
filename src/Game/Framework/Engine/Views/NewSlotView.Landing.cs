using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;
using static Game.Framework.Engine.NewSlotConst;

namespace Game.Framework.Engine.Views;

/// <summary>Here: special symbols that land, columns to be watched, and what is said before the reels' end.</summary>
public abstract partial class NewSlotView
{
    const float LandingSeconds = 0.75f, VoicePause = 0.2f;

    readonly Queue<(Clip clip, List<int> cells)> _beforeVoices = [];
    readonly List<SlotIcon> _beforeAnimSlotIconLs = [];

    // Each says whether such a symbol has landed in the column.

    public bool CheckScatterAppear(int colIndex, bool playAnim) =>
        ScatterEnable && Land(IconType_13_Scatter, AnimType.ScatterAppearAnim, "ScatterAnim", colIndex, playAnim);

    public bool CheckBonusAppear(int colIndex, bool playAnim) =>
        BonusEnable && Land(IconType_12_Bonus, AnimType.BonusAppearAnim, "BonusAnim", colIndex, playAnim);

    public bool CheckIconAppear(int colIndex, bool playAnim)
    {
        if (!SpecialIconEnable || Result is null)
            return false;
        bool hasLanded = false;
        foreach (int symbol in GameRunManager.Instance.checkAppearIcons ?? [])
        {
            string art = $"icon_{symbol}_Anim";
            if (NewSlotCtrl.CheckTextureExist(art))
                hasLanded |= Land(AnimType.IconAnim, art, playAnim, GetColSpinReslut(colIndex)
                    .Where((icon, row) => icon.GetIconIndex() == symbol && !Model.CheckInUnAppearAnimGrid(new(colIndex, row))));
        }
        return hasLanded;
    }

    bool Land(int symbol, AnimType kind, string art, int colIndex, bool playAnim) =>
        Result?.GetScatterBonusApearIconIndexsByCol(colIndex) is { } cells && NewSlotCtrl.CheckTextureExist(art)
        && Land(kind, art, playAnim, cells.Select(GetIconByIconColIndex).OfType<SlotIcon>().Where(icon => icon.GetIconIndex() == symbol));

    bool Land(AnimType kind, string art, bool playAnim, IEnumerable<SlotIcon> icons)
    {
        bool hasLanded = false;
        foreach (SlotIcon icon in icons)
        {
            hasLanded = true;
            if (!playAnim)
                break;
            icon.PlayIconAni(kind, art, false, false, 0.1f);
            After(LandingSeconds, () => EndAnimation(icon));
        }
        return hasLanded;
    }

    static void EndAnimation(SlotIcon icon)
    {
        if (!icon.Exists())
            return;
        icon.HideIconAni();
        icon.Show();
    }

    public void PlayColSpecialAppearSound(int colIndex) => NewSlotCtrl.PlaySound("SpcStop", needStopPreClip: false);

    public void PlayColStopSound(int colIndex) => NewSlotCtrl.PlaySound("RowStopSound", needStopPreClip: false);

    /// <summary>A column has landed, and the next one spins longer when the result says so to a play type.</summary>
    public float ColSpeedUpEft(int colIndex, int playType)
    {
        if (!IsMainSlot || NewSlotCtrl.Instance!.IsResetToPreView || Result is not { } result)
            return 0;
        DeleteColLight(colIndex);
        if (result.ColSpeedUpCheck(colIndex + 1, playType))
            SpeedUpCol(colIndex + 1, 4);
        return 0;
    }

    public virtual void OneStopCustomCallBack(int colIndex) { }

    /// <summary>Lights up every column that the result names, and makes the last one a matter of seconds.</summary>
    public void OneStopCallBack_NewLightSpeedup(int colIndex)
    {
        if (Result is not { } result)
            return;
        if (result.ColLightCheck(colIndex))
        {
            curLightColIndex.Add(colIndex);
            EffectView.Instance.OrNull()?.Reset();
        }
        int last = slotColumns.Count - 1;
        if (colIndex != last - 1 || !result.ColSpeedUpCheck(last, (int)PlayType.Type_125_LightSpeedUp))
            return;
        EffectView.Instance.OrNull()?.Reset();
        LightUp(last);
        UpdateColStopTimer(last, 1 + 0.3f + World.Random.NextSingle());
    }

    public void OneStopCallBack_OnlyLastColHaveLight(int colIndex)
    {
        if (Result is not { } result)
            return;
        int last = slotColumns.Count - 1;
        if (result.SpeedCheck212(colIndex + 1))
            LightUp(colIndex + 1);
        else if (colIndex == last - 1 && (result.ColLightCheck(last) || result.win > 0))
            LightUp(last);
    }

    public void OneStopCallBack_NormalSpeedUpCheck(int colIndex) => ColSpeedUpEft(colIndex, (int)PlayType.Type_125_LightSpeedUp);

    void LightUp(int colIndex)
    {
        curLightColIndex.Add(colIndex);
        foreach (int column in curLightColIndex)
            EffectView.Instance.OrNull()?.ShowActiveColEft(column);
        slotColumns[colIndex].SpeedUp(4);
        NewSlotCtrl.PlaySound("SpcSpeedUp");
    }

    /// <summary>Says what has landed, symbol by symbol; returns the seconds that takes.</summary>
    public override float CheckBeforeVoice()
    {
        if (Result?.beforeVoice is not { Length: > 0 } voices)
            return 0;
        NewSlotCtrl.StopSpeedUpSound();
        float seconds = 0;
        foreach (Fields voice in new Fields(voices, '|', "before").Each('_'))
        {
            if (Audio.GetAudioClip(voice[0] + "_IconClip") is not { } clip)
                continue;
            _beforeVoices.Enqueue((clip, voice.Has(1) ? voice.Split(1).Ints() : []));
            seconds += clip.Seconds + VoicePause;
        }
        PlayBeforeVoice();
        return seconds;
    }

    /// <summary>The symbols of the last voice go on until the spin's end is told.</summary>
    public void PlayBeforeVoice()
    {
        if (!_beforeVoices.TryDequeue(out var voice))
            return;
        CleanBeforeAnim();
        Audio.PlaySound(voice.clip);
        PlayBeforeAnim(voice.cells);
        After(voice.clip.Seconds + VoicePause, PlayBeforeVoice);
    }

    public void PlayBeforeAnim(IEnumerable<int> cells)
    {
        foreach (int cell in cells)
            if (GetIconByIndex(cell) is { } icon)
            {
                icon.PlayIconAni(AnimType.IconAnim, $"icon_{icon.GetIcon()}_Anim", false, false, 0.1f);
                _beforeAnimSlotIconLs.Add(icon);
            }
    }

    public void CleanBeforeAnim()
    {
        _beforeAnimSlotIconLs.ForEach(EndAnimation);
        _beforeAnimSlotIconLs.Clear();
    }
}
