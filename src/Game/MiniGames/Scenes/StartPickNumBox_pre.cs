/*
 * Runs the draw from the first touch to the board. ClickPicksBtn locks all covers and has the
 * scene ask for the outcome; an event with "1" then starts Reveal, which shows the drawn number,
 * later the others, and finally closes the window through CloseStartBox.
 */
namespace Game.MiniGames.Scenes;

/// <summary>The start window in which the player chooses one of several covers, and finds his number of picks under it.</summary>
public class StartPickNumBox_pre : PickPiece, EventHandler
{
    /// <summary>Seconds until the other covers are lifted, and again until the board comes.</summary>
    const float Delay = 2;

    public RedoubleView ViewObj = null!;
    public Template SelectPicks_pre = null!;

    readonly List<SelectPicksBtn_pre> m_CanSelectPicks = [];
    int m_SelectIndex = -1;

    protected override void OnStart()
    {
        RegisterEventHandle(EM_GAMEEVENT.miniGameOk, this);
        foreach (Fields entry in new Fields(GamePos.StartBtnInfo, '|', "PicksBtn").Each(','))
        {
            int index = m_CanSelectPicks.Count;
            // A button that could not be made adds nothing to the list, so the next one takes the
            // same index and each index stays a position in the list, as Reveal needs.
            if (Create<SelectPicksBtn_pre>(SelectPicks_pre, $"new_{index}", new(entry.Float(0), entry.Float(1), -1)) is not { } button)
                continue;
            button.F_InitBox(index, entry[2], new(entry.Float(3), entry.Float(4)), entry.Float(6), new(entry.Float(7), entry.Float(8)));
            m_CanSelectPicks.Add(button);
        }
    }

    public void ClickPicksBtn(int index)
    {
        if (m_SelectIndex != -1)
            return;
        m_SelectIndex = index;
        m_CanSelectPicks.ForEach(button => button.ClickBox.Enabled = false);
        ViewObj.OnClickStart();
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (Parameter1 == "1")
            StartRoutine(Reveal());
    }

    IEnumerator<Wait> Reveal()
    {
        List<int> counts = [.. Picks.F_GetGameNumInfoByScence(0) ?? []];
        // The end info serves as a position among the counts; one outside them gives 0 picks.
        int drawn = counts.ElementAtOrDefault(Picks.F_GEtGameEndInfoByScence(0));
        SelectPicksBtn_pre chosen = m_CanSelectPicks[m_SelectIndex];
        chosen.F_SetPicksNum($"{drawn}");
        yield return Wait.Seconds(Delay);
        // Removes a single entry: of 3, 5, 5 with 5 drawn, 3 and 5 remain for the other covers.
        // Zip ends with the shorter list, so covers without a count stay unchanged.
        counts.Remove(drawn);
        foreach ((SelectPicksBtn_pre button, int count) in m_CanSelectPicks.Except([chosen]).Zip(counts))
            button.F_SetPicksNum($"{count}");
        yield return Wait.Seconds(Delay);
        ViewObj.CloseStartBox();
    }
}
