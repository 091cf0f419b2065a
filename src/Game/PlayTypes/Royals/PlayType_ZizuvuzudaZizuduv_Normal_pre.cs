using Game.Framework.Engine.PlayData;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Royals;

/// <summary>Respins for roses. The King plants more of them, the Queen raises their prizes, and at the end they are shot into the win.</summary>
public class PlayType_ZizuvuzudaZizuduv_Normal_pre : LinkPlayType
{
    const float _kingEftDuration = 4, _queenEftDuration = 4.1f, FirstTurn = 0.8f, TurnPause = 0.23f;

    public Template? prefab_King, prefab_Queen, prefab_WhiteRose, prefab_Huoqiu;

    /// <summary>The flash and the frame of a prize that the Queen has raised.</summary>
    public Template? turnRed, redFrame;

    /// <summary>The sum of the respins, to which the fireballs fly.</summary>
    public Label label_respinWin = null!;

    PlayType202Parse? Royals => Record as PlayType202Parse;

    float TurnStep => duration_TurnGold + TurnPause;

    protected override PlayTypeLockParse? FindRecord() => Result?.Play<PlayType202Parse>();

    protected override PlayTypeLockParse EmptyRecord() => new PlayType202Parse("");

    protected override bool ComesLater(int cell) => Royals?.kingPos?.Contains(cell) == true;

    protected override void InitView()
    {
        Global.PlaySpinBgmInRespin = false;
        base.InitView();
    }

    protected override float ShowOwn()
    {
        float king = CheckKing();
        return king + (Respins.IsInRespin ? CheckQueen(king) : 0);
    }

    /// <summary>Reel by reel, each from the top.</summary>
    static int[] InTurn(IEnumerable<int>? cells) =>
        [.. GridLocation.Find(cells ?? []).OrderBy(cell => cell.colIndex).ThenByDescending(cell => cell.rowIndex).Select(Model.TramsfornIconColIndex)];

    float CheckKing()
    {
        if (InTurn(Royals?.kingPos) is not { Length: > 0 } cells)
            return 0;
        ScreenEffect.Play(prefab_King, _kingEftDuration, "KingAppearClip", NearScreen);
        SoundAfter(_kingEftDuration, "WhiteRoseClip");
        _needPlayYanhuaGrids.AddRange(cells);
        float time = FirstTurn;
        foreach (int cell in cells)
        {
            float turn = time;
            After(_kingEftDuration, () => Plant(cell, turn));
            time += TurnStep;
        }
        After(_kingEftDuration + time, () => CheckAndAddLock(AllColumns));
        return _kingEftDuration + time + 1.5f;
    }

    /// <summary>A white rose, which turns into a prize after some seconds.</summary>
    void Plant(int cell, float seconds)
    {
        Put(prefab_WhiteRose, cell, AddLockLayer, name: "whiteRose_")?.Destroy(seconds + duration_TurnGold);
        After(seconds, () =>
        {
            Sound("TurnRedRoseClip");
            AddLockIconTurnGoldFrame(cell, turnGold, "RespinIconChangeClip");
        });
        After(seconds + duration_TurnGold, () =>
        {
            slotView.ChangeSlotIcon(cell, PrizeSymbol);
            slotView.GetIconByIndex(cell)?.HideShaderGray();
        });
    }

    /// <param name="wait">Seconds until the King has gone.</param>
    float CheckQueen(float wait)
    {
        if (Royals?.queenRewordLockInfos is not { Count: > 0 } prizes)
            return 0;
        After(wait, () =>
        {
            StopAllRespinBgSound();
            ScreenEffect.Play(prefab_Queen, _queenEftDuration, "QueenAppearClip", NearScreen);
        });
        float time = _queenEftDuration;
        foreach (int cell in InTurn(prizes.Keys))
        {
            After(wait + time, () => Raise(cell, prizes[cell]));
            time += TurnStep;
        }
        return time;
    }

    void Raise(int cell, long prize)
    {
        AddRewordLabel(cell, prize);
        if (slotView.GetIconByIndex(cell) is { } icon)
            Write(icon, prize);
        TurnInFlash(cell, turnRed, "TurnRedRoseClip", redFrame);
    }

    protected override float EnterRespin()
    {
        SceneMusic.SetVolume(0);
        return base.EnterRespin();
    }

    protected override void Strike(int cell, long prize)
    {
        Fly(prefab_Huoqiu, cell, label_respinWin.Node, StrikeTime)?.Destroy(StrikeTime + 0.7f);
        FunctionUtil.PlaySound("ballFlyClip", StrikeTime, needStopPreClip: false);
        Sound("ShotClip");
    }

    protected override void OutterRespin()
    {
        base.OutterRespin();
        SceneMusic.SetVolume(10);
    }
}
