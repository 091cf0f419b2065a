namespace Game.MiniGames.Scenes;

/// <summary>The board of a data-driven game, whose boxes hold coins, a multiplier or more picks. One box opens at a time.</summary>
public class MiniPlayMgr : PickPiece
{
    /// <summary>Seconds until the other boxes are turned over, and from then until the multiplier flies.</summary>
    const float EndWait = 0.2f, MutilWait = 1;

    public Template AllScorePre = null!, AddMutilPre = null!, LastStepPre = null!, SelectBox = null!;

    readonly List<PlayGameClickBox_pre> m_clickBoxList = [];
    Queue<string> m_SelectNumList = [];
    InfoGetScore_pre? m_scoreLab;
    InfoAddMulit_pre? m_mutilLab;
    InfoLastStep_pre? m_stepLab;
    string m_addMulit = "x1";
    bool m_isPlayEnd, m_IsBoxOpening;

    // picks taken and granted; boxes that have opened, and that the player opens in all
    int m_SelectTime, m_SelectMax, m_OpenTime, m_CanStep;

    /// <summary>The picks that were found last.</summary>
    public int GetAddPick { get; private set; }

    public long V_GetScoreNum { get; private set; }

    public void F_StartPlayMiniGame()
    {
        m_SelectNumList = new(GameData.LastStage("num").Texts());
        m_CanStep = GameData.LastStage("endFlag").Int(0) + 1;
        m_SelectMax = GameData.LastStage("numFlag").Int(0);
        m_scoreLab = CreateLabel<InfoGetScore_pre>(AllScorePre, "AllScore", "ScoreLabPos");
        m_mutilLab = CreateLabel<InfoAddMulit_pre>(AddMutilPre, "AddMutil", "MutilLabPos");
        m_stepLab = CreateLabel<InfoLastStep_pre>(LastStepPre, "LastStep", "LastStepPos");
        ShowLabels();
        if (NewGame.GameType is >= EM_MiniGameType.Selectlimit and <= EM_MiniGameType.SelectMutli)
            CreateBoxes();
    }

    T? CreateLabel<T>(Template template, string name, string place) where T : class =>
        GameData.Has(place) ? Create<T>(template, name, new(GameData.Point(place), -1)) : null;

    void CreateBoxes()
    {
        List<float> x = GameData.List("PosXList").Floats(), y = GameData.List("PosYList").Floats(), zoom = GameData.List("CovertImgZoom").Floats();
        if (x.Count != y.Count || x.Count != zoom.Count)
        {
            Log.Error("小游戏配置信息有误，PosXList/PosYList/CovertImgZoom数量不一致");
            return;
        }
        for (int i = 0; i < x.Count; i++)
            if (Create<PlayGameClickBox_pre>(SelectBox, $"ClickBox_{i}", new(x[i], y[i], -i)) is { } box)
            {
                box.Node.Scale = new(zoom[i], zoom[i], 1);
                box.F_InitBoxInfo(i, GameData.Point("MutilLabPos"), GameData.Point("LastStepPos"));
                m_clickBoxList.Add(box);
            }
    }

    void ShowLabels()
    {
        m_scoreLab?.F_ChangeToValue(V_GetScoreNum);
        m_mutilLab?.F_ChangeToValue(m_addMulit);
        m_stepLab?.F_ShowLastPickNum($"{m_SelectMax - m_SelectTime:n0}");
    }

    /// <summary>What the next box holds: coins or a <see cref="PickFind"/>.</summary>
    public long F_GetGameSelNum()
    {
        long value = 0;
        if (m_SelectNumList.TryDequeue(out string? item))
            value = Take(new(item, '_', "num"));
        else
            Log.Warning("当前选择次数大于可选次数");
        if (value > 0 && !m_isPlayEnd)
            V_GetScoreNum += value;
        m_isPlayEnd |= ++m_SelectTime >= m_SelectMax;
        return value;
    }

    long Take(Fields item)
    {
        if (item.Count != 2)
            return item.Long(0);
        switch (item[0])
        {
            case "M":
                m_addMulit = "x" + item[1];
                return PickFind.Multiplier;
            case "P":
                m_SelectMax += GetAddPick = item.Int(1);
                return PickFind.MorePicks;
            default:
                return 0;
        }
    }

    public void ClickBoxReturnValue(int id)
    {
        Log.Info("点击一个boxId:" + id);
        if (m_IsBoxOpening)
            return;
        m_IsBoxOpening = true;
        m_clickBoxList[id].F_StartOpenBox(F_GetGameSelNum(), GetAddPick);
    }

    public void BoxOpenRealy()
    {
        Log.Info("一个box打开完毕");
        ShowLabels();
        if (++m_OpenTime < Math.Min(m_CanStep, m_clickBoxList.Count))
            m_IsBoxOpening = false;
        else
            StartRoutine(EndPicks());
    }

    IEnumerator<Wait> EndPicks()
    {
        yield return Wait.Seconds(EndWait);
        foreach (PlayGameClickBox_pre box in m_clickBoxList.Where(box => !box.V_IsOpen))
            box.F_GameEnd(F_GetGameSelNum(), GetAddPick);
        yield return Wait.Seconds(MutilWait);
        if (m_mutilLab is null)
            MutilAnimPlayEnd();
        else
            m_mutilLab.F_EndGameStartAddMutil(GameData.Point("ScoreLabPos"), MutilAnimPlayEnd);
    }

    public void MutilAnimPlayEnd()
    {
        m_scoreLab?.F_ChangeToValue(Picks.V_GetAllReward);
        Send(EM_GAMEEVENT.miniGameEnd);
    }
}
