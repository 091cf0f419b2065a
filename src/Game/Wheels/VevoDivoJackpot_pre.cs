using Game.Features;

namespace Game.Wheels;

/// <summary>Five jackpots above the reels, and marks on the cells that have won the wheel for one of them.</summary>
public class VevoDivoJackpot_pre : MachineBar
{
    /// <summary>Seconds that a mark lives: by then the wheel hides it.</summary>
    const float MarkTime = 4;

    public TweenScale VevoDivoJackpotTS = null!;
    public Template VevoDivoIconAnim = null!;

    public void InitScr() => Hear(EM_GAMEEVENT.CanSpin, EM_GAMEEVENT.HasVevoDivoTurntable);

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        if (EventId == EM_GAMEEVENT.CanSpin)
            VevoDivoJackpotTS.Play(!InFreeSpins);
        else
            CreatVevoDivoIcon();
    }

    void CreatVevoDivoIcon()
    {
        var wheel = new SurfWheel(Machine.VevoDivoTurntableAll);
        foreach (int cell in wheel.Cells.Distinct())
        {
            Node mark = VevoDivoIconAnim.Create(Node);
            mark.Position = PlaceOf(cell) with { Z = 0 };
            mark.Find<Label>("Icon/Tier")!.Text = wheel.TierName;
            mark.Find<Sprite>("Icon")!.Depth = 15 - cell;
            mark.Destroy(MarkTime);
        }
    }
}
