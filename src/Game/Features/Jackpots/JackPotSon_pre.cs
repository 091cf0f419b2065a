using System.Numerics;

namespace Game.Features.Jackpots;

/// <summary>A jackpot symbol: it comes alive and sends a piece to each counter. The first of them to arrive pays the jackpots that are full.</summary>
public class JackPotSon_pre : ViewBase
{
    /// <summary>Frames of one pass, and passes.</summary>
    public int m_AnimMaxCount = 15, m_AnimAll = 2;

    /// <summary>Stands on the cell.</summary>
    public Node AdminObj = null!;

    /// <summary>The pieces, which end with OnMoveEnd.</summary>
    public TweenPosition MiniTween = null!, MajorTween = null!, GrandTween = null!;

    public Template JackPotBonus = null!;
    public Sprite SpecAnimImg = null!;

    /// <summary>Where the frames lie in the machine's picture.</summary>
    public Atlas? m_speedUpAtlas;

    readonly AnimHandle m_SpeedUpAnim = new() { AnimPlaySpeed = 15 };

    /// <summary>Jackpots that may have to be paid.</summary>
    readonly Queue<EM_JackPotType> m_unchecked = new([EM_JackPotType.Mini, EM_JackPotType.Major, EM_JackPotType.Grand]);

    JackPotMain_pre m_main = null!;
    bool m_hasArrived, m_pays;

    public void Init(Vector3 place, JackPotMain_pre main)
    {
        m_main = main;
        AdminObj.Position = place;
        foreach (TweenPosition piece in (TweenPosition[])[MiniTween, MajorTween, GrandTween])
            piece.From = place with { Z = -20 };
        if (MachineFrames.InitWildAnimRes("JackPotAnim", m_speedUpAtlas, optional: true) is { } frames)
            m_SpeedUpAnim.Load(SpecAnimImg, frames);
    }

    protected override void OnStart()
    {
        SpecAnimImg.Enabled = true;
        m_SpeedUpAnim.PlayPasses(m_AnimMaxCount, m_AnimAll, SendPieces);
    }

    protected override void OnFrame() => m_SpeedUpAnim.F_Update();

    void SendPieces()
    {
        m_main.PlayDiamondStartEff();
        LetFly(MiniTween);
        LetFly(MajorTween);
        if (!Slots.V_IfJackPotMinBetStart)
            LetFly(GrandTween);
    }

    static void LetFly(TweenPosition piece)
    {
        piece.Node.SetActive(true);
        piece.ResetToStart();
        piece.PlayForward();
    }

    /// <summary>Called by each piece that arrives; they do so together.</summary>
    public void OnMoveEnd()
    {
        if (m_hasArrived)
            return;
        m_hasArrived = true;
        foreach (TweenPosition piece in (TweenPosition[])[MiniTween, MajorTween, GrandTween])
            piece.Node.SetActive(false);
        Send(EM_GAMEEVENT.JackPotEnd);
        if (Slots.V_IsJackPotBonus)
            return;         // another symbol pays
        Slots.V_IsJackPotBonus = m_pays = true;
        PayNext();
    }

    /// <summary>Called by the panel that has paid a jackpot.</summary>
    public void EndJackPotBonus() => PayNext();

    void PayNext()
    {
        if (!m_pays)
            return;
        while (m_unchecked.TryDequeue(out EM_JackPotType jackpot))
            if (Slots.F_GetJackPotDataByIndex((int)jackpot) is { JackPotBonus: > 0 } won)
            {
                Node panel = JackPotBonus.Create(Node);
                panel.Name = "JackPotBonus";
                panel.Get<JackPotBonus_pre>()?.Init(jackpot, won.JackPotBonus, Node);
                return;
            }
        m_pays = Slots.V_IsJackPotBonus = false;
        m_main.EndJackPot();
    }
}
