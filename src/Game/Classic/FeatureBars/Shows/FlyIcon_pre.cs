using Game.Features;

namespace Game.Classic.FeatureBars.Shows;

/// <summary>A falling egg. Tapped, it shows the next prize and takes it to its place on the panel.</summary>
public class FlyIcon_pre : MachineBar
{
    const float Shelf = -265;

    /// <summary>The egg, what takes the tap, and its burst.</summary>
    public Sprite sprite = null!;
    public Node button = null!, Eff = null!;
    public Label lable = null!;

    /// <summary>The symbol's way to the panel, which ends with TPend.</summary>
    public TweenPosition TP = null!;

    /// <summary>Upwards, in halves of the layout's height a second.</summary>
    public float MoveSpeed = -0.7f;

    AlightBonus_pre allightPre = null!;
    bool Stop;

    public void InfoFlyIcon(AlightBonus_pre bonus) => allightPre = bonus;

    protected override void OnStart()
    {
        Hear(EM_GAMEEVENT.AllAlightIconBoom);
        MachineArt.Show(sprite, "egg");
    }

    protected override void OnFrame()
    {
        if (!Stop && (Node.Y += MoveSpeed * 360 * World.Delta) <= -World.ScreenSize.Y / 2 - 40)
            Node.Destroy();
    }

    public override void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        Burst();
        Node.Destroy(0.5f);
    }

    void Burst()
    {
        Stop = true;
        button.SetActive(false);
        sprite.Node.SetActive(false);
        Eff.SetActive(true);
    }

    public void ClickIcon()
    {
        if (Stop || allightPre.isGameOver)
            return;
        long prize = allightPre.F_GetGameSelNum();
        (lable.Text, float x, string sound) = prize switch
        {
            AlightBonus_pre.MorePicks => ($"+{allightPre.AddPicks} Picks", -235, "AlightPicks"),
            AlightBonus_pre.Multiplier => ($"Win x{allightPre.AddMutil}", 238, "AlightMutil"),
            _ => (prize > 0 ? $"+{prize:n0}" : "", 0, "AlightMoney"),
        };
        MachineArt.Play(sound);
        if (lable.Text == "")
        {
            Log.Info("不能点了");
            return;
        }
        Burst();
        (TP.From, TP.To) = (Node.Position, new(x, Shelf, -20));
        TP.PlayForward();
    }

    public void TPend()
    {
        Send(EM_GAMEEVENT.CheckAlightIconBoom);
        Node.Destroy(0.1f);
    }
}
