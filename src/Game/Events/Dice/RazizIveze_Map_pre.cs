/*
 * Plays out rolls whose outcome the server has already decided. OnClickRoll spends a die through
 * the base's Spend, RequestCallback reads the whole result and fills the action queue, and Walk
 * moves the marker and hands over to HandlerAction. A prize leads back to Ready, a car through
 * Drive to HandlerAction again, and the last point to the final prize and a new lap. Touches stay
 * blocked from Spend until Ready, so every path through a roll has to end there.
 */
using System.Numerics;
using System.Xml;

namespace Game.Events.Dice;

/// <summary>The dice board: each roll walks the marker along a path, whose points pay coins or dice or call a car. Its end pays the final prize.</summary>
public class RazizIveze_Map_pre : EventBoard
{
    /// <summary>
    /// The kinds of action in a reply's diceRes.
    /// </summary>
    const int Coins = 1, Car = 2, Dice = 3;
    /// <summary>
    /// CarWay is longer than the 1280 units of the screen's width, so the car is out of sight when
    /// it is hidden and when it shows again.
    /// </summary>
    const float _onePointMoveDuration = 0.4f, _carMoveDuration = 3.5f, CarPopping = 0.8f, CarWay = 2000;

    public DicePath points = null!;
    public Node pointMarkOjb = null!, btn_startRoll = null!, finalboxNomal = null!, finalboxOpen = null!;
    public Label finalPrize = null!;

    /// <summary>The die as it rolls, and as it rests.</summary>
    public Node shuaizi_roll = null!;
    public Sprite shuaizi_stop = null!;

    public Template prefab_chezi = null!;
    public Template alert_winAll_prefab = null!, alert_winCoins_prefab = null!, alert_winDice_prefab = null!, alert_winFast_prefab = null!;

    /// <summary>What is still to happen where the marker lands.</summary>
    Queue<(int Kind, long Value)> _actionLs = [];

    /// <summary>
    /// From 0 to DicePath.Last. During a walk it runs ahead of Settings.forwardStep until
    /// PlaceMarker makes them equal again.
    /// </summary>
    int _curPointIndex;

    /// <summary>The prize of this lap; the record may hold that of the next already.</summary>
    long _finalReword;

    protected override TokenEvent Event => TokenEvent.Dice;

    /// <summary>
    /// The path is built first, because the base calls BatchUpdate, which places the marker and
    /// pans over it.
    /// </summary>
    protected override void Init()
    {
        points.Build(Settings.awardInterval);
        base.Init();
    }

    protected override void BatchUpdate()
    {
        base.BatchUpdate();
        BeginAt(Settings.forwardStep);
        // Nothing waits for this pan; it goes on while the board is ready for a roll.
        points.PanTo(_curPointIndex, DicePath.Left);
        Ready();
    }

    void BeginAt(int point)
    {
        _finalReword = Settings.finalBonus;
        finalPrize.Text = $"{_finalReword:n0}";
        ShowBox(open: false);
        PlaceMarker(point);
    }

    /// <summary>
    /// Writes the place back to the settings as well, so that a board opened later starts from
    /// here.
    /// </summary>
    void PlaceMarker(int point)
    {
        Settings.forwardStep = _curPointIndex = Math.Clamp(point, 0, DicePath.Last);
        pointMarkOjb.Position = DicePath.PlaceOf(_curPointIndex);
        pointMarkOjb.SetActive(true);
    }

    void ShowBox(bool open)
    {
        finalboxNomal.SetActive(!open);
        finalboxOpen.SetActive(open);
    }

    protected override void UpdateCount() => timeCountTxt.Text = $"DICES : {Event.Tokens}";

    void Ready()
    {
        SetCanClick(true);
        ShowRolling(false);
        btn_startRoll.SetActive(true);
        matchTips.SetActive(Event.Tokens > 0);
    }

    void ShowRolling(bool rolling)
    {
        shuaizi_roll.SetActive(rolling);
        shuaizi_stop.Node.SetActive(!rolling);
    }

    /// <summary>
    /// When the request fails, Spend gives the die back and calls Ready, which undoes the two steps
    /// below.
    /// </summary>
    public void OnClickRoll()
    {
        if (!Spend("razizIveze", "DiceClip", RequestCallback, Ready))
            return;
        ShowRolling(true);
        btn_startRoll.SetActive(false);
    }

    void RequestCallback(string xml, XmlDocument? document)
    {
        if (Event.Read(xml, document) && Settings.forwardStep != _curPointIndex)
            BeginAt(Settings.forwardStep);      // the answer to the last roll was lost
        Reply.Open(xml, document, out Reply root);
        Reply result = root["result"];
        // Each action is a kind and a value: 1-500 is 500 coins, 2-4 a car for 4 points, 3-2 two
        // dice.
        _actionLs = new(result.Split("diceRes", '_').Split(1).Each('-').Select(action => (action.Int(0), action.Long(1))));
        // State 2 means that this roll ends the lap, and its second part is the next lap's prize.
        // With 2_900000 the old prize is taken in and 900000 goes to the settings, while
        // _finalReword keeps the old one for the notice until BeginAt.
        if (result.Split("state", '_') is var state && state.Int(0) == 2)
        {
            TakeIn(_finalReword);
            Settings.finalBonus = state.Long(1);
        }
        else
            TakeIn(_actionLs.Where(action => action.Kind == Coins).Sum(action => action.Value));
        if (result.Int("step") is >= 1 and var face)
            StartRoutine(Walk(face));
        else
            Ready();
    }

    /// <summary>
    /// Steps past the end are dropped: a 5 thrown at point 258 stops at 260.
    /// </summary>
    IEnumerator<Wait> Walk(int face)
    {
        yield return Wait.Seconds(0.6f);        // the server answers faster than a die can be seen to roll
        shuaizi_stop.SpriteName = $"shaizi{face}";
        ShowRolling(false);
        int target = Math.Min(_curPointIndex + face, DicePath.Last);
        yield return Wait.Seconds(0.5f);
        yield return points.BringIntoView(target);
        yield return Wait.Seconds(0.1f);
        while (_curPointIndex < target)
        {
            Play("MarkMoveClip");
            Vector3 from = pointMarkOjb.Position, to = DicePath.PlaceOf(++_curPointIndex);
            pointMarkOjb.Vary(from.X, to.X, _onePointMoveDuration, x => pointMarkOjb.X = x);
            // Only the vertical move is waited for, as both take the same time. It overshoots a
            // little, which makes the step look like a hop.
            Move hop = pointMarkOjb.Vary(from.Y, to.Y, _onePointMoveDuration, y => pointMarkOjb.Y = y, to.Y > from.Y ? Ease.OutBack : Ease.InOutBack);
            yield return Wait.Until(() => hop.Done);
        }
        PlaceMarker(target);
        yield return points.BringIntoView(target);
        HandlerAction();
    }

    /// <summary>Does what the marker's new place brings. Only a car makes it land again.</summary>
    void HandlerAction()
    {
        // At the end the queue isn't looked at; actions left in it go when the next reply replaces
        // it.
        if (_curPointIndex >= DicePath.Last)
        {
            ShowBox(open: true);
            Invoke(nameof(ShowFinalPrize), 2.5f);
            return;
        }
        // An empty queue gives kind 0, which falls to the default and frees the board.
        _actionLs.TryDequeue(out (int Kind, long Value) action);
        switch (action.Kind)
        {
            case Coins when action.Value != Settings.finalBonus:
                ShowPrize(alert_winCoins_prefab, action.Value, () => CountCoins(action.Value));
                break;
            case Dice:
                ShowPrize(alert_winDice_prefab, action.Value, () => Event.Tokens += (int)action.Value);
                break;
            case Car:
                ShowSubAlert(alert_winFast_prefab, 0, () => StartRoutine(Drive((int)action.Value)));
                break;
            default:
                Ready();
                break;
        }
    }

    /// <summary>
    /// The prize is added when the notice closes, before the count is written, so that won dice
    /// show at once.
    /// </summary>
    void ShowPrize(Template notice, long value, Action take) => ShowSubAlert(notice, value, () =>
    {
        take();
        UpdateCount();
        Invoke(nameof(Ready), 0.25f);
    });

    /// <summary>The car leaves to the right, the map follows, and it comes in from the left.</summary>
    IEnumerator<Wait> Drive(int steps)
    {
        int end = Math.Min(_curPointIndex + steps, DicePath.Last);
        var way = new Vector3(CarWay, 0, 0);
        Node car = prefab_chezi.Create(pointMarkOjb.Parent);
        (car.Position, car.Scale) = (pointMarkOjb.Position, Vector3.Zero);
        pointMarkOjb.SetActive(false);
        Play("CarOutClip");
        yield return Over(car.ScaleTo(Vector3.One, CarPopping, Ease.OutBack));
        yield return Over(car.MoveTo(car.Position + way, _carMoveDuration / 2, Ease.InQuad));
        car.SetActive(false);
        // The map has to rest before the car comes in, or its way would start at the wrong place
        // on the screen.
        yield return points.PanTo(end, DicePath.Middle);
        car.Position = DicePath.PlaceOf(end) - way;
        car.SetActive(true);
        Play("CarInClip");
        yield return Over(car.MoveTo(DicePath.PlaceOf(end), _carMoveDuration / 2));
        yield return Over(car.ScaleTo(Vector3.Zero, CarPopping, Ease.InBack));
        car.Destroy();
        // The marker was hidden for the ride; this shows it at the new point, whose action is then
        // next in the queue.
        PlaceMarker(end);
        HandlerAction();

        static Wait Over(Move move) => Wait.Until(() => move.Done);
    }

    void ShowFinalPrize() => ShowSubAlert(alert_winAll_prefab, _finalReword, () => StartRoutine(StartAnew()));

    /// <summary>
    /// BeginAt comes after the count and the pan, since it replaces _finalReword with the next
    /// lap's prize and puts the marker back at the start.
    /// </summary>
    IEnumerator<Wait> StartAnew()
    {
        CountCoins(_finalReword);
        pointMarkOjb.SetActive(false);
        yield return points.PanTo(1, DicePath.Left);
        BeginAt(0);
        yield return Wait.Seconds(0.25f);
        Ready();
    }
}
