using Engine;
using Engine.Scripting;
using Game.Classic.PostSpin;
using Game.Core;
using Game.Data.Machines;
using Game.MiniGames.Overlays;
using Server.Machines;
using Tests.Classic.Console;

namespace Tests.Classic.FeatureBars;

/// <summary>A machine with feature bars, and a player who presses whatever they ask him to.</summary>
public sealed class BarTable : IDisposable
{
    const string ThreeRows = "1,2,3,4,5,6,7,8,10,10,1,2,3,4,5", FourRows = "1,2,3,4,5,6,7,8,10,10,1,2,3,4,5,6,7,8,10,10";

    static readonly string[] s_buttons = ["COLLECT", "START", "Wheel/Spin", "Cover", "Choice1/Box", "btn1/Card", "Lid"];

    public BarTable(string machine)
    {
        Table = new(machine, account => (account.Level, account.Coins) = (40, 50_000_000));
        PlayAlong();
    }

    public MachineTable Table { get; }
    public Pilot Player => Table.Player;
    public World World => Table.Game.World;
    public SlotsMachineDB Slots => Table.Slots;

    /// <summary>Everything that stood on the screen while he played along.</summary>
    public HashSet<string> Seen { get; } = [];

    /// <summary>Symbols that win nothing.</summary>
    public string Blank => Table.Game.Server.Desk<Catalogue>().Find(Slots.V_NowMission.Id)!.Reels.Starts[^1] == 20 ? FourRows : ThreeRows;

    /// <summary>The same with three scatters.</summary>
    public string FreeSpins => string.Join(',', Blank.Split(',').Select((symbol, cell) => cell is 0 or 5 or 12 ? "13" : symbol));

    /// <summary>Those that a big wild is locked on.</summary>
    public IEnumerable<int> WildReels => World.Find<SlotsRewardMgr>("RewardPanel")!.BigWildObjDic.Keys;

    public int Heard(EM_GAMEEVENT id) => Table.Heard.Events.Count(heard => heard.Event == id);

    public void Play(string trick)
    {
        Table.Press(trick);
        PlayAlong();
    }

    /// <summary>Spins, and in the server's place answers with no win and these attributes.</summary>
    public void Reply(string says, Func<bool>? until = null)
    {
        Table.Game.Reply("spin", $"""<root><result icons="{Blank}" win="0" {says}/></root>""");
        Table.Press();
        PlayAlong(until);
    }

    /// <summary>Leaves the machine and enters it again.</summary>
    public void ComeBack()
    {
        Table.Game.Enter(Slots.V_NowMission.name);
        PlayAlong();
    }

    /// <summary>Wins free spins and asks for a trick in the first of them.</summary>
    public void PlayInFreeSpins(string trick)
    {
        Table.Press(FreeSpins);
        Player.Wait(1);
        Table.Game.Root.m_PhoneHelper.AdminTestValue = trick;
        PlayAlong();
    }

    /// <summary>Until the machine rests, or something else has happened.</summary>
    public void PlayAlong(Func<bool>? until = null)
    {
        double patience = World.Now + 1500;
        for (int quiet = 0, covered = 0; quiet < 4 && until?.Invoke() != true; Player.Wait(0.5f))
        {
            if (World.Now > patience)
                throw new PilotException("it doesn't end; the screen says: " + string.Join(" | ", Player.Texts));
            Seen.UnionWith(Player.Texts);
            World.Find("Egg(Clone)")?.Send("ClickIcon");
            Pick();
            AlertManager alerts = Table.Game.Root.m_AlertMgr;
            quiet = until is null && Table.IsReady && !alerts.F_IsHasAlert() && Slots.V_FreeSpinNum == 0 ? quiet + 1 : 0;
            _ = s_buttons.Where(Player.Sees).Any(TryPress);
            covered = alerts.F_IsHasAlert() ? covered + 1 : 0;
            // Offers and news that have nothing to do with the bars; the back key itself is dead once free spins are won.
            if (covered > 0 && covered % 16 == 0)
                Table.Game.Root.m_EventMgr.SendEvent(EM_GAMEEVENT.EscCloseAlert);
        }
    }

    /// <summary>The text was seen, the player sees the coins that he has, and he can spin again.</summary>
    public void AssertPaid(string text)
    {
        if (text != "")
            Assert.Contains(text, Seen);
        Table.Settle();
        Assert.Equal(Table.Game.DB.m_LvDB.V_GetNowPoint, Table.Coins);
        int spins = Table.Spins;
        Play(Blank);
        Assert.True(Table.Spins > spins);
    }

    /// <summary>Taps a cover of a pick game, or something that falls.</summary>
    void Pick()
    {
        if (World.Root.GetAllInChildren<PickCover>()
            .LastOrDefault(cover => cover.button.Running && Math.Abs(cover.button.ScreenCenter.Y) < 230) is not { } cover)
            return;
        World.Input.Move(cover.button.ScreenCenter);
        World.Input.Press();
        World.Step();
        World.Input.Release();
    }

    /// <summary>Presses once, without waiting for what is covered or still on its way in.</summary>
    bool TryPress(string button)
    {
        float patience = Player.Patience;
        try
        {
            Player.Patience = 0;
            Player.Press(button);
            return true;
        }
        catch (PilotException)
        {
            return false;
        }
        finally
        {
            Player.Patience = patience;
        }
    }

    public void Dispose() => Table.Dispose();
}
