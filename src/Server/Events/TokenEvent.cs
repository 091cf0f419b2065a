using System.Xml.Linq;
using Server.Players;

namespace Server.Events;

/// <summary>An event in which spins fill a bar, a full bar brings tokens, and a board takes them.</summary>
/// <param name="module">Its name without the number of the theme.</param>
/// <param name="batch">Tokens for a full bar, and for a newcomer.</param>
/// <param name="themes">Worn in turn.</param>
abstract class TokenEvent<T>(GameServer server, string name, string module, int batch, int themes = 1) where T : TokenPurse, new()
{
    const int Cap = 20;

    /// <summary>One spin in so many fills a part of the bar, at lower bets than the usual one as much fewer.</summary>
    const int SpinsForProgress = 18;

    protected Random Random => server.Random;
    protected Calendar Calendar => server.Desk<Calendar>();

    /// <summary>Elements for the lobby and for spins, and their attribute with the tokens.</summary>
    protected abstract (string Board, string Progress, string Tokens) Names { get; }

    /// <summary>Adds what the board needs to be drawn.</summary>
    protected abstract void Describe(Player player, T state, XElement board);

    protected bool Runs(Player player) => Calendar.EndOf(player, name) != null;

    protected int OpenLevel(Player player) => Calendar.IsRehearsed(player, name) ? 1 : Calendar.BoardsFrom;

    /// <summary>The theme that the event wears now, from 0.</summary>
    protected int ThemeOf(Player player) => Calendar.TurnOf(player) % themes;

    /// <summary>The event's part of the lobby's news, and of a spin's: a reply without it ends the event.</summary>
    protected void AddNews(Request request)
    {
        Player player = request.Player;
        if (!Runs(player))
            return;
        T state = player.Get<T>();
        if (request.Action == Shared.Spin)
        {
            if (state.HasJoined)
                AddProgress(request, state);
            return;
        }
        if (!state.HasJoined)
            (state.HasJoined, state.Tokens) = (true, batch);
        AddBoard(request, Names.Board).SetAttributeValue("http", server.AddressOf(request, $"modules/{module}{ThemeOf(request.Player) + 1}.ab"));
    }

    void AddProgress(Request request, T state)
    {
        if (request.Spin is { Bet: > 0 } spin && state.Tokens < Cap && request.Player.Account.Level >= OpenLevel(request.Player)
            && SpinsForProgress * Random.NextDouble() < Math.Min(1, spin.Bet / (double)request.Player.UsualStake()))
            state.Progress = Math.Min(100, state.Progress + Random.Next(12, 27));
        if (state.Progress == 100)
            state.Tokens = Math.Min(Cap, state.Tokens + batch);
        AddPurse(request, Names.Progress, state);
        state.Progress %= 100;
    }

    XElement AddPurse(Request request, string element, T state) => request.Add(element,
        (Names.Tokens, state.Tokens), ("progress", state.Progress), ("leftTime", server.SecondsUntil(Calendar.EndOf(request.Player, name) ?? server.Now)));

    protected XElement AddBoard(Request request, string element)
    {
        T state = request.Player.Get<T>();
        XElement board = AddPurse(request, element, state);
        Describe(request.Player, state, board);
        return board;
    }

    /// <summary>Takes a token. Who can't make this move has missed an answer: he is told how the board stands.</summary>
    protected T? Spend(Request request, Func<T, bool>? isAllowed = null)
    {
        if (!Runs(request.Player) || request.Player.Account.Level < OpenLevel(request.Player))
            throw request.Refuse(0);
        T state = request.Player.Get<T>();
        if (state.Tokens < 1 || isAllowed?.Invoke(state) == false)
        {
            AddBoard(request, Names.Board);
            return null;
        }
        state.Tokens--;
        return state;
    }

    protected void GivePack(Request request, int cards) => server.Desk<Cards.Packs>().Give(request, cards, isSuper: cards > 4);
}
