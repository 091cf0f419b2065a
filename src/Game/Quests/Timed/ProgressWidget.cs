namespace Game.Quests.Timed;

/// <summary>A quest widget with a bar, which reaches the quest's progress in about two seconds.</summary>
public abstract class ProgressWidget(Quest quest) : QuestWidget(quest)
{
    float progressNow, speed, m_fill;
    bool Canfill;

    /// <param name="most">The bar stops there.</param>
    /// <returns>False for a quest without a goal.</returns>
    protected bool FillTo(long finish, long target, float most = 1)
    {
        if (target == 0)
            return false;
        float share = Share(finish, target);
        (progressNow, speed, Canfill) = (Math.Min(share, most), World.Delta * 0.5f * (share - m_fill), true);
        return true;
    }

    /// <summary>Shows a full bar at once, without motion.</summary>
    protected void FillUp() => (m_fill, progressNow, Canfill) = (1, 1, true);

    protected abstract void ShowFill(float fill);

    protected override void OnFrame()
    {
        if (Canfill)
        {
            Canfill = progressNow - m_fill > 0.01f;
            ShowFill(m_fill = Canfill ? Math.Min(progressNow, m_fill + speed) : progressNow);
        }
        base.OnFrame();
    }
}
