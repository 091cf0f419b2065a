using System.Xml;
using Game.Events.Dice;
using Game.Events.Gifts;
using Game.Events.Pairs;
using Game.Events.ScratchCards;

namespace Game.Events;

/// <summary>One of the four events in which spins earn tokens and a board takes them: all that its views need to know of it.</summary>
public abstract class TokenEvent
{
    /// <summary>A player holds no more tokens than this.</summary>
    public const int Cap = 20;

    public static readonly TokenEvent Dice = new DiceEvent(), Pairs = new PairsEvent(), Gifts = new GiftsEvent(), Scratch = new ScratchEvent();

    public abstract EM_AlertStyle Board { get; }

    /// <summary>Sent when the board closes.</summary>
    public abstract EM_GAMEEVENT Closed { get; }

    /// <summary>What its tokens are called, before their number.</summary>
    public abstract string Prefix { get; }

    /// <summary>The setting that says whether new tokens are announced, and the sound with which they are.</summary>
    public abstract string NoticeKey { get; }
    public abstract string NoticeSound { get; }

    public abstract string Music { get; }
    public abstract string Module { get; }

    /// <summary>The small module of its button in the lobby.</summary>
    public virtual string ButtonModule => Module + "_scence";

    /// <summary>As the lobby's last news had it.</summary>
    protected abstract bool IsOn { get; }

    public bool Runs => IsOn && SecondsLeft > 0;
    public abstract int OpenLevel { get; }
    public abstract float SecondsLeft { get; }
    public abstract int Tokens { get; set; }

    /// <summary>Towards the next token, in percent.</summary>
    public abstract float Progress { get; set; }

    /// <summary>0 opens the board as a popup instead of in a scene of its own.</summary>
    protected abstract int EnterType { get; }

    public bool IsOpen => Runs && Player.V_Level >= OpenLevel;

    /// <summary>Reads how the board stands, if the reply tells it.</summary>
    public abstract bool Read(string xml, XmlDocument? document);

    /// <summary>The board is to open when all else after this spin has been shown.</summary>
    public abstract void WantBoard();

    public void OpenBoard(bool fromHall)
    {
        if (EnterType == 0)
            Popups.F_ShowAlert(Board, fromHall ? "fromHall" : "");
        else
            Send(EM_GAMEEVENT.OpenBigAlert, fromHall ? $"{Board}&fromHall" : $"{Board}", fromHall ? "scence" : "game");
    }
}
