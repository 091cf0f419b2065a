using Game.Features;

namespace Game.Wheels;

/// <summary>A mine above the reels: spins break its blocks and load its carts, and twenty carts win the miners' wheel.</summary>
public partial class DozidoDoziTurntable_pre : MachineBar
{
    const string Full = "20";

    /// <summary>Seconds until the carts stand full and the wheel has lit up.</summary>
    const float CartsTime = 3.5f;

    /// <summary>The wall, whose children are the blocks, and what brings a new one in.</summary>
    public Node GaiObj = null!;
    public TweenPosition GaiTp = null!;

    /// <summary>Holds the carts.</summary>
    public Node MinersCar = null!;

    public Template block = null!, cart = null!;
    public Node MinersCarEff = null!, MiniTurntableEff = null!;
    public Label MiniTurntableValue1 = null!, MiniTurntableValue2 = null!;

    static int Stage => int.TryParse(Machine.MinersTurntableNum, out int stage) ? stage : 0;

    public void InitScr()
    {
        Hear(EM_GAMEEVENT.StartPlayIconAnim, EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.StopCanSpin, EM_GAMEEVENT.StartSpin, EM_GAMEEVENT.EndFreeSpin);
        for (int i = 0; i < int.Parse(Full); i++)
        {
            block.Create(GaiObj);
            cart.Create(MinersCar).Alpha = 0;
        }
        Break();
        Invoke(nameof(ResetGai), 2);
        GaiObj.SetActive(!InFreeSpins);
        DropWall();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId is EM_GAMEEVENT.StartSpin or EM_GAMEEVENT.EndFreeSpin)
        {
            GaiObj.SetActive(!InFreeSpins);
            Hurry(ResetGai);
            return;
        }
        if (Slots.DozidoDoziBrokening)      // with the first winning symbol, or at the end when none has a show
            BrokenBegin();
        if (EventId == EM_GAMEEVENT.StopCanSpin && Machine.MinersTurntableArr is { Length: > 1 } && !IsWheelComing)
            Invoke(nameof(InfoTurntable), IsInvoking(nameof(ResetGai)) ? CartsTime : PaysCoins ? 1 : 0.5f);
    }

    bool IsWheelComing => IsInvoking(nameof(InfoTurntable)) || TurntableAll.ActiveSelf;

    void BrokenBegin()
    {
        Slots.EndBrokening();
        if (Break())
        {
            MachineArt.Play("AudioGai");
            Invoke(nameof(BrokenEnd), 1);
        }
        Invoke(nameof(ResetGai), 1.5f);
    }

    /// <summary>False when none of the named blocks was whole.</summary>
    bool Break()
    {
        StateAnimation[] broken = [.. GaiObj.Children.Where((_, i) => Machine.MinersBrokenPos?.Contains(i.ToString()) == true)
            .Select(stone => stone.Get<StateAnimation>()!).Where(stone => stone.State == "whole")];
        Machine.MinersBrokenPos = null;
        foreach (StateAnimation stone in broken)
            stone.State = "broken";
        return broken.Length > 0;
    }

    void BrokenEnd() => MachineArt.Play("AudioMinersCar");

    void ResetGai()
    {
        ShowCarts(int.TryParse(Machine.MinersBrokenNum, out int carts) ? carts : 0, $"MINE {Stage + 1}");
        if (Machine.MinersBrokenNum != Full)
            return;
        MinersCarEff.SetActive(true);
        Invoke(nameof(LightWheel), 1);
    }

    void LightWheel()
    {
        MachineArt.Play("AudioMiniTurntable");
        MiniTurntableEff.SetActive(true);
    }

    void ShowCarts(int count, string mine)
    {
        for (int i = 0; i < MinersCar.Children.Count; i++)
            MinersCar.Children[i].FadeTo(i < count ? 1 : 0, 0.3f);
        (MiniTurntableValue1.Text, MiniTurntableValue2.Text) = (mine, $"{count}/{Full}");
    }

    void DropWall()
    {
        GaiTp.ResetToStart();
        GaiTp.PlayForward();
    }

    /// <summary>A new mine.</summary>
    void ResetAll()
    {
        MinersCarEff.SetActive(false);
        MiniTurntableEff.SetActive(false);
        DropWall();
        MachineArt.Play("AudioMinersGai");
        foreach (Node stone in GaiObj.Children)
            stone.Get<StateAnimation>()!.State = "whole";
        ShowCarts(0, $"MINE {(Stage == 2 ? 1 : Stage + 2)}");
    }
}
