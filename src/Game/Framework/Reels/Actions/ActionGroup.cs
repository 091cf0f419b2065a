using System.Globalization;
using Game.Framework.Engine;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.Framework.Reels.Actions;

/// <summary>
/// What a machine plays on its reels before its wins are shown: columns full of one symbol come together under a huge one, or tall wilds
/// break up. It tells at once how long the checks after the spin have to wait.
/// </summary>
public class ActionGroup : Component
{
    const int Columns = 5;
    const float BigIconTime = 6.6f, MoveTime = 0.7f;

    readonly Waits m_waits = new();
    readonly List<ActionBase> m_running = [];

    public static ActionGroup? Instance { get; private set; }

    /// <summary>The machine plays the group, and hasn't yet since the reels have started.</summary>
    bool m_isLeft;

    static PlayTypeView Kind => NewSlotModel.Instance.playType;

    /// <summary>This spin has brought what the group shows, and that is still to be played.</summary>
    public bool NeedPlayActionGroup => m_isLeft && NewSlotModel.Instance.spinResult is { } result
        && (result.GetPlayByType(PlayType.Type_137_ColMove) ?? result.GetPlayByType(PlayType.Type_138_ChangeLongWild)) != null;

    protected override void OnCreate() => Instance = this;

    /// <summary>The machine may have begun its first spin before.</summary>
    protected override void OnStart() => Reset();

    protected override void OnDestroy()
    {
        Stop();
        if (Instance == this)
            Instance = null;
    }

    /// <summary>The reels start, perhaps before all was shown.</summary>
    public void Reset()
    {
        Stop();
        m_isLeft = Kind is PlayTypeView.ColMoveView or PlayTypeView.ColMoveView2 or PlayTypeView.ZoduRuzoView;
    }

    void Stop()
    {
        m_waits.End();
        m_running.ForEach(action => action.DoDestroy());
        m_running.Clear();
    }

    public void PlayActionGroup()
    {
        m_isLeft = false;
        if (Kind == PlayTypeView.ZoduRuzoView)
            PlayChangeLongWild();
        else
            PlayMoveAndBigIcon();
    }

    /// <summary>Lets the checks go on after some seconds.</summary>
    static void Announce(float seconds) => Send(EM_GAMEEVENT.SpinEndRuleCheckAgain,
        Math.Round(seconds, 2).ToString(CultureInfo.InvariantCulture));

    T Run<T>(T action) where T : ActionBase
    {
        m_running.Add(action);
        return action;
    }

    void End(ActionBase action)
    {
        m_running.Remove(action);
        action.DoDestroy();
    }

    public void PlayChangeLongWild()
    {
        LongWildToSmall change = Run(new LongWildToSmall());
        float seconds = change.PlayLongToSmall();
        Announce(seconds);
        m_waits.After(seconds * 2, () => End(change));
    }

    /// <summary>The result says: kind, columns to watch, symbol, its columns, what it wins.</summary>
    public void PlayMoveAndBigIcon()
    {
        Fields move = NewSlotModel.Instance.spinResult?.GetPlayByType(PlayType.Type_137_ColMove)?.Sections ?? default;
        List<int> columns = move.Count >= 5 ? move.Split(3).Ints() : [];
        bool inRow = columns.Zip(columns.Skip(1)).All(pair => pair.Second == pair.First + 1);
        bool canMove = move.Has(0) && move.Int(0) == 1;
        if (columns.Count is < 3 or > Columns || !inRow && !canMove)
        {
            Announce(0);
            return;
        }

        float start = columns.Count == Columns ? 0.1f : 0, end = start + BigIconTime;
        int first = columns[0];
        if (!inRow)
        {
            first = columns.Count == 3 ? 1 : 0;
            start = MoveTime;
            end = MoveTogether(columns, first, move[2]);
        }
        BigIconAnim big = Run(new BigIconAnim());
        (int symbol, long reward) = (move.Int(2), move.Long(4));
        m_waits.After(start, () => big.PlayBigIconAni(symbol, columns.Count, first, first + columns.Count - 1, reward));
        m_waits.After(end, () => End(big));
        Announce(end);
    }

    /// <summary>Returns when the columns are back.</summary>
    float MoveTogether(List<int> columns, int first, string symbol)
    {
        const float Back = MoveTime + BigIconTime, End = Back + MoveTime;
        ColunmMove move = Run(new ColunmMove());
        for (int i = 0; i < Columns; i++)
            move.SetMask(i);
        for (int i = 0; i < columns.Count; i++)
            move.PlayMoveColunm(columns[i], first + i, symbol, true, MoveTime);
        NewSlotCtrl.PlaySound("AlightFlyEnd");
        m_waits.After(columns.Count == 4 ? 7 : Back, move.PlayMoveBack);
        m_waits.After(End, () => this.End(move));
        return End;
    }
}
