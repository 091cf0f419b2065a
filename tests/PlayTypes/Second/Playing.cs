using Engine;
using Engine.Scripting;
using Game.Core;
using Game.Framework.Engine;
using Game.Framework.Engine.Views;
using Server.Machines;
using Server.Players;
using Tests.Classic.Console;

namespace Tests.PlayTypes.Second;

/// <summary>What a player does at a machine with a feature.</summary>
static class Playing
{
    static readonly string[] s_buttons = ["COLLECT", "START", "TAP TO SPIN", "Wheel/Spin", "Large/Spin"];

    /// <summary>A machine for a player who has so many levels and badges that no new ones pay in between.</summary>
    public static MachineTable Enter(string machine)
    {
        var table = new MachineTable(machine, account => account.Level = 40);
        table.Game.Server.Players.Single(player => player.Account == table.Game.Account).Get<Statistics.Counts>().Badges = Enumerable.Range(1, 5)
            .ToDictionary(kind => kind, _ => 9);
        return table;
    }

    extension(MachineTable table)
    {
        public NewSlotView Reels => (NewSlotView)NewSlotCtrl.Instance!.newSlotView;

        /// <summary>What the server keeps of this machine.</summary>
        public MachineState State => table.Game.Server.Players.Single(player => player.Account == table.Game.Account).Get<MachineStates>()
            .Of(table.Game.Server.Desk<Catalogue>().Find(table.Slots.m_NowMission.Id)!);

        /// <summary>Leaves the machine where it is, and enters it again with what the lobby says of it.</summary>
        public void ComeBack()
        {
            string machine = table.Slots.m_NowMission.name;
            table.Game.GoTo("Popups");
            table.Game.Enter(machine);
            table.Player.Wait(2);
        }

        public int Symbol(int slot) => table.Reels.GetIconByIndex(slot)!.GetIconIndex();

        public T One<T>() where T : Component => table.Game.World.Root.GetInChildren<T>(hiddenToo: true)!;

        /// <summary>Objects in sight whose name begins so.</summary>
        public List<Node> Shown(string name) => [.. Below(table.Game.World.Root).Where(node => node.Active && node.Name.StartsWith(name))];

        /// <summary>Spins; the server's result is these symbols and this play data, with nothing won.</summary>
        public void Tell(string play, string icons, string more = "")
        {
            table.Game.Reply("spin", $"""<root><result icons="{icons}" win="0" play="{play}" plg="{table.Game.Account.Coins}" {more} /></root>""");
            table.Press();
        }

        /// <summary>Plays on until something has happened, pressing what asks for it; returns the seconds that took.</summary>
        public double PlayUntil(Func<bool> condition, float patience = 900)
        {
            double start = table.Game.World.Now;
            table.Player.Until(() =>
            {
                if (condition())
                    return true;
                if (table.Game.World.Frame % 25 == 0)
                    Answer(table);
                return false;
            }, () => $"it doesn't come: {string.Join(" | ", table.Player.Texts)}", patience);
            return table.Game.World.Now - start;
        }

        /// <summary>Plays a spin and all that it starts.</summary>
        public void PlayOut(string asked)
        {
            table.Press(asked);
            table.PlayOut();
        }

        public void PlayOut()
        {
            double busy = table.Game.World.Now;
            table.PlayUntil(() =>
            {
                if (!table.IsReady || table.Game.Root.m_AlertMgr.F_IsHasAlert())
                    busy = table.Game.World.Now;
                return table.Game.World.Now - busy > 6;
            });
        }
    }

    static void Answer(MachineTable table)
    {
        try
        {
            if (Array.Find(s_buttons, table.Player.Sees) is { } button)
                table.Player.Press(button);
            else if (table.Game.Root.m_AlertMgr.F_IsHasAlert())
                table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        }
        catch (PilotException)
        {
            // still on its way in, or under a popup
            table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        }
    }

    static IEnumerable<Node> Below(Node node) => node.Children.SelectMany(child => Below(child).Prepend(child));
}
