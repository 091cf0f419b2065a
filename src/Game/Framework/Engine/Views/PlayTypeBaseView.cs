/*
 * Creates the play types that a machine is configured with and passes the reels' hooks on to them.
 * PlayTypeImplement fills a list, which the hooks run over, and a map, which serves lookups by
 * enum member. Hooks without a result go through Tell, those that return seconds through Longest,
 * so the flow waits for the slowest play type. The turns after the spin are different: just one
 * play type, the first that has a turn, takes each.
 */
using System.Runtime.CompilerServices;
using Game.Features;
using Game.Framework.Reels.Results;
using Game.MiniGames;

namespace Game.Framework.Engine.Views;

/// <summary>Reels with play types: hands every hook to all of them, and waits for the one that takes longest.</summary>
public class PlayTypeBaseView : NewSlotFlowView
{
    List<PlayTypeBase> _playTypes = [];
    Dictionary<PlayTypeImplement, PlayTypeBase> _playMaps = [];

    /// <summary>
    /// The names of the sub slot come first; the model's are used only when there is no sub slot or
    /// its list is null. An empty list of the sub slot still counts, and gives no play types.
    /// </summary>
    public override void PlayTypeImplement()
    {
        foreach (string name in subSlotCfg?.playTypes ?? Model.playTypes)
            AddAndInstantiatePlayType(name);
    }

    public void AddAndInstantiatePlayType(string playTypeName)
    {
        // A name without a template, or whose template carries no PlayTypeBase, is passed over and
        // leaves nothing in the list or the map.
        if (Templates.Create("SlotFrameworkProject/PlayType/" + playTypeName, playTypeParent ?? Node)?.Get<PlayTypeBase>() is not { } playType)
            return;
        _ = Enum.TryParse(playTypeName, out PlayTypeImplement member);
        _playTypes.Add(playType);
        // A second play type with the same member takes the first one's place in the map, while
        // both stay in the list and get hooks.
        _playMaps[member] = playType;
        // Comes last, so that the play type is already in the list and the map while it sets
        // itself up.
        playType.Init();
    }

    public PlayTypeBase? GetPlayType(PlayTypeImplement playTypeImplement) => _playMaps.GetValueOrDefault(playTypeImplement).OrNull();

    public Node? GetPlayTypeObj(PlayTypeImplement playTypeImplement) => GetPlayType(playTypeImplement)?.Node;

    public List<PlayTypeBase> GetPlayTypes() => _playTypes;

    public Dictionary<PlayTypeImplement, PlayTypeBase> GetPlayMaps() => _playMaps;

    /// <summary>
    /// Keeps the caller's list itself, not a copy, and OnDestroy empties it. The map stays as it
    /// was, so whoever swaps one has to swap the other with UpdatePlayMaps, or lookups and hooks
    /// reach different play types.
    /// </summary>
    public void UpdatePlayTypes(List<PlayTypeBase> playTypes) => _playTypes = playTypes;

    public void UpdatePlayMaps(Dictionary<PlayTypeImplement, PlayTypeBase> playMaps) => _playMaps = playMaps;

    public void UpdateSlotView(NewSlotFlowView view) => Tell(playType => playType.UpdateSlotView(view));

    /// <summary>Lets all columns from one on stop after some seconds.</summary>
    public void BatchUpdateColStopTimer(int startIndex, float seconds)
    {
        // Runs up to the count of curLightColIndex; a start at or beyond it changes nothing.
        for (int i = startIndex; i < curLightColIndex.Count; i++)
            UpdateColStopTimer(i, seconds);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Tell(playType =>
        {
            // Some may be gone already, and their nodes must not be touched again.
            if (!playType.Exists())
                return;
            playType.DoDestroy();
            playType.Node.Destroy();
        });
        _playTypes.Clear();
    }

    /// <summary>A play type that fails must not stop the spin.</summary>
    void Tell(Action<PlayTypeBase> hook, [CallerMemberName] string name = "")
    {
        // Goes over a copy, because a hook may add play types or swap the list, which would break
        // the loop over the list itself.
        foreach (PlayTypeBase playType in _playTypes.ToArray())
        {
            Log.Info($"{playType.GetType().Name} -> {name}");
            // Each hook has its own guard, so the play types after one that fails still get
            // theirs.
            World.Guard(() => hook(playType), playType.GetType().Name);
        }
    }

    /// <summary>
    /// Takes the caller's name only to hand it to Tell; otherwise the log would name Longest for
    /// every hook.
    /// </summary>
    float Longest(Func<PlayTypeBase, float> hook, [CallerMemberName] string name = "")
    {
        // Starting from 0 gives no wait without play types. Hooks that return 0.5, 1.2 and 0 give
        // 1.2, and one that throws adds nothing, as its assignment is never reached.
        float longest = 0;
        Tell(playType => longest = Math.Max(longest, hook(playType)), name);
        return longest;
    }

    public virtual void HandleEventMsg(EM_GAMEEVENT eventId, string? parameter1, string? parameter2) =>
        Tell(playType => playType.HandleEvent(eventId, parameter1, parameter2));

    public override void FirstShowCallBack() => Tell(playType => playType.FirstShowCallBack());

    public override float StartPreCall() => Longest(playType => playType.StartPreCall());

    public override float ShowResultPre() => Longest(playType => playType.ShowResultPre());

    public override float AllStopPreCallBack()
    {
        // The least wait: 1.3 seconds with a mini game, else 1.2 on the first free spin outside a
        // respin, else none. With a mini game, play types that want 0.8 still wait 1.3, and those
        // that want 2 wait 2.
        float floor = MiniGameMamager.Instance.HaveMiniGame ? 1.3f
            : NewSlotCtrl.FreeSpinCurTime == 1 && !RespinManager.Instance.IsInRespin ? 1.2f : 0;
        return Math.Max(floor, Longest(playType => playType.AllStopPreCallBack()));
    }

    /// <summary>
    /// Play types that have been through all three stages are skipped. IsInit is set only in the
    /// final stage, so the start and middle stages still see it false on the first pass.
    /// </summary>
    public override float InitExtendStart() => Longest(playType => playType.IsInit ? 0 : playType.InitExtendStart());

    public override float InitExtendMiddle() => Longest(playType => playType.IsInit ? 0 : playType.InitExtendMiddle());

    public override float InitExtendFinal() => Longest(playType =>
    {
        if (playType.IsInit)
            return 0;
        // Set before the call, so a play type whose final stage throws isn't set up a second time.
        playType.IsInit = true;
        return playType.InitExtendFinal();
    });

    public override float StartResetExtendCallBackStart() => Longest(playType => playType.StartResetExtendCallBackStart());

    public override float StartResetExtendCallBackMiddle() => Longest(playType => playType.StartResetExtendCallBackMiddle());

    public override float StartResetExtendCallBackFinal()
    {
        float seconds = Longest(playType => playType.StartResetExtendCallBackFinal());
        // Comes after the hooks, so the three flags are true whatever the play types did to them.
        WantTurns();
        return seconds;
    }

    /// <summary>Asks for a turn in each stage after the spin.</summary>
    public void WantTurns() => IsNeedHandlerInBridgeFlow_EventType_One = IsNeedHandlerInBridgeFlow_EventType_Two
        = IsNeedHandlerInBridgeFlow_EventType_Three = true;

    public virtual void FirstColStopCall() => Tell(playType => playType.FirstColStopCall());

    public override float OnePreStopCallBack_Start(int colIndex)
    {
        // Column 0 marks the beginning of the stops: the play types hear of that before they hear
        // of the column itself.
        if (colIndex == 0)
            FirstColStopCall();
        Tell(playType => playType.OnePreStopCallBack(colIndex));
        return 0;
    }

    public override float OneStopCallBack_Start(int colIndex)
    {
        Tell(playType => playType.OneStopCallBack(colIndex));
        return 0;
    }

    public override float OneStopCallBack_System(int colIndex) => ColSpeedUpEft(colIndex, (int)PlayType.Type_125_LightSpeedUp);

    /// <summary>Play types have their own ways.</summary>
    public override void OneStopCallBack_Cfg(int colIndex) { }

    public override float AllStopCallBackExtendStart() => Longest(playType => playType.AllStopCallBackExtendStart());

    public override float AllStopCallBackExtendMiddle() => Longest(playType => playType.AllStopCallBackExtendMiddle());

    public override float AllStopCallBackExtendFinal() => Longest(playType => playType.AllStopCallBackExtendFinal());

    public override bool HasTurn(AfterSpin moment) => WithTurn(moment) != null;

    public override float? TakeTurn(AfterSpin moment)
    {
        PlayTypeBase? playType = WithTurn(moment);
        float? seconds = null;
        // Doesn't go through Tell, so it needs a guard of its own. The result stays null when no
        // play type has a turn, and also when the one that has it throws.
        World.Guard(() => seconds = playType?.TakeTurn(moment), playType?.GetType().Name ?? "");
        return seconds;
    }

    /// <summary>
    /// The order of the list decides: a later play type gets its turn only when those before it
    /// have none for this moment.
    /// </summary>
    PlayTypeBase? WithTurn(AfterSpin moment) => _playTypes.Find(playType => playType.HasTurn(moment));

    /// <summary>
    /// The play types begin at once, and the stage is ended when the longest is over. Without play
    /// types the wait is 0 and the end is still reported, so the flow can't get stuck here. The
    /// next two stages work alike.
    /// </summary>
    public override void HandlerInBridgeFlow_EventType_One() =>
        After(Longest(playType => playType.HandlerInBridgeFlow_EventType_One()), () => HandlerInBridgeFlowEnd_EventType_One(0));

    public override void HandlerInBridgeFlow_EventType_Two() =>
        After(Longest(playType => playType.HandlerInBridgeFlow_EventType_Two()), () => HandlerInBridgeFlowEnd_EventType_Two(0));

    public override void HandlerInBridgeFlow_EventType_Three() =>
        After(Longest(playType => playType.HandlerInBridgeFlow_EventType_Three()), () => HandlerInBridgeFlowEnd_EventType_Three(0));

    public override float New_BridgeFlowComplete_Start() => Longest(playType => playType.New_BridgeFlowComplete_Start());

    public override void ResetToFreespinPreViewCallBack() => Tell(playType => playType.ResetToFreespinPreViewCallBack());
}
