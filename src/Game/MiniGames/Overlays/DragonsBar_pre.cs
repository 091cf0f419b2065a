using Game.Classic.Console;
using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>Four dragons above the reels count how many of each have landed.</summary>
public class DragonsBar_pre : MachineBar
{
    /// <summary>In place of a dragon's number: the bonus follows, and all show the server's counts.</summary>
    public const string All = "999";

    /// <summary>The dragons' symbols, in their order.</summary>
    public static readonly int[] Symbols = [.. Enum.GetValues<EM_DraGonsType>().Select(dragon => (int)dragon)];

    public List<DragonPlate> dragons = [];

    public void InitDragons(Node father)
    {
        slotsAndRewardMgr = father.Get<SlotsAndRewardMgr>();
        TellSize(true);
        Slots.F_SetDragonsMission(Machine.Dragons);
        if (Slots.F_GetDragonsCount() == Symbols.Length)
            ShowAll(sparkles: false);
        Hear(EM_GAMEEVENT.DargonsEnd);
    }

    void ShowAll(bool sparkles)
    {
        foreach ((DragonPlate plate, int symbol) in dragons.Zip(Symbols))
            if (Slots.F_GetDragonsDataByIndex(symbol) is { } dragon)
            {
                plate.Show(dragon.DragonsGo, dragon.DragonsAll, sparkles);
                plate.Prize.Text = $"{dragon.DragonsBet} x AVERAGE BET";
            }
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (Parameter1 == All)
        {
            dragons.ForEach(plate => plate.Hop(null));
            Arrive(dragons[0], () => ShowAll(sparkles: true));
        }
        else if (int.TryParse(Parameter1, out int number) && dragons.ElementAtOrDefault(number) is { } plate)
            Arrive(plate, () => plate.Show(plate.Collected + Slots.V_DragonsPosList.Count(symbol => symbol == Symbols[number])));
    }

    static void Arrive(DragonPlate plate, Action count) => plate.Hop(() =>
    {
        MachineArt.Play("DragonsFinish");
        count();
    });
}
