namespace Game.Events.Trip;

/// <summary>One task of a stage: a bar that fills, and a bubble that says what to do.</summary>
public class TripTask : Component
{
    const float Filling = 2;

    /// <summary>Larger targets are told in percent.</summary>
    const int MostCounted = 100;

    public Slider bar = null!;
    public Label count = null!, content = null!;
    public Node done = null!;
    public Bubble tips = null!;

    Move? m_filling;

    /// <summary>How much of the task is done, from 0 to 1.</summary>
    public float Reached { get; private set; }

    public void Show(SettingDB.vuderEzar_task task)
    {
        long amount = Number(task.amount);
        Reached = Math.Min(1, Share(Number(task.progress), amount));
        content.Text = task.content;
        done.SetActive(Reached == 1);
        m_filling?.Stop();
        if (Reached == 1)
            (bar.Value, count.Text) = (1, "");
        else
            m_filling = Node.Vary(bar.Value, Reached, Filling, fill =>
                (bar.Value, count.Text) = (fill, amount <= MostCounted ? $"{task.progress}/{task.amount}" : $"{fill * 100:0}%"));
    }

    public void OnClickMission() => tips.Show();
}
