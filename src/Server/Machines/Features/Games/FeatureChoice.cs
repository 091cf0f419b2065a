using System.Xml.Linq;

namespace Server.Machines.Features.Games;

/// <summary>Hears whether the player takes the respins or the free spins that he has won.</summary>
sealed class FeatureChoice(GameServer server)
{
    const int Respins = 1, FreeSpins = 2;

    [Answers("selectSpin")]
    void Choose(Request request)
    {
        Machine machine = server.Desk<Catalogue>().Find(request.Int("sid")) ?? throw request.Refuse(0);
        MachineState state = request.Player.Get<MachineStates>().Of(machine);
        long choice = request.Number("selectId");
        if (!BlockRespins.IsOpen(state) && state.Answer != "")
        {
            request.Root = XElement.Parse(state.Answer);
            return;
        }
        if (!BlockRespins.IsOpen(state))
            throw server.Desk<Catalogue>().RefusePlayed(request);
        if (choice is not (Respins or FreeSpins))
            throw request.Refuse(0);

        if (choice == Respins)
        {
            BlockRespins.TakeRespins(state);
            request.Add("respin", ("count", BlockRespins.OfferedRespins));
            state.Answer = request.Root.ToString();
            return;
        }
        state.Drawn.Clear();
        (state.Saved, state.FreeWin, state.FreeTimes) = ("", 0, machine.FreeSpins.Times);
        state.FreeLeft = state.FreeAll = BlockRespins.OfferedFreeSpins;
        request.Add("result", ("newfree", state.FreeLeft), ("free", state.FreeLeft - 1));     // the first one counts as under way
        state.Answer = request.Root.ToString();
    }
}
