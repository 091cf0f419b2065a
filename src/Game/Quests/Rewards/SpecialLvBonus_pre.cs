namespace Game.Quests.Rewards;

/// <summary>A level has brought something: a bonus ("LevelUp"), the tasks ("Tasks") or the tournaments ("Tournaments").</summary>
public class SpecialLvBonus_pre : AlertBase
{
    static readonly string[] s_occasions = ["LevelUp", "Tasks", "Tournaments"];

    /// <summary>Badges for the levels up to 5, 10 and 15, and for all above.</summary>
    public Node[] Lv = [];

    /// <summary>A view for each occasion.</summary>
    public Node[] EffBg = [];

    public Label Bonus = null!;

    long V_LevelspecialLvBonus;
    string index_ = "";
    AudioSourceItem? _as;

    protected override void ShowAlert(string Parameter)
    {
        if (index_ != "")
            return;     // back from under another popup
        (V_LevelspecialLvBonus, index_) = (Number(Player.V_LevelspecialLvBonus), Parameter);
        Player.V_LevelspecialLvBonus = "0";
        int occasion = Array.IndexOf(s_occasions, Parameter);
        if (occasion < 0)
            return;
        EffBg[occasion].SetActive(true);
        CloseInAutoSpins();
        _as = Audio.AsTune(Audio.PlaySound(occasion == 0 ? "LevelBigWin" : "MatchUnlock"));
        if (occasion != 0)
            return;
        Lv[Math.Clamp((Player.V_Level - 1) / 5, 0, 3)].SetActive(true);
        Bonus.Text = $"{V_LevelspecialLvBonus:n0}";
    }

    public override void OnClickClose()
    {
        if (V_LevelspecialLvBonus != 0)
        {
            CountWin(V_LevelspecialLvBonus);
            V_LevelspecialLvBonus = 0;
        }
        if (index_ == "Tasks")
            World.Find("SpecialMissionHand")?.Find("Main")?.SetActive(true);
        FunctionUtil.StopAndReleaseAudioSource(ref _as);
        Close();
    }
}
