using Game.Features;

namespace Game.MiniGames.Overlays;

/// <summary>Each kind of dragon that has landed shows itself and flies to the bar; a full count pays a bonus.</summary>
public class DragonsSon_pre : ViewBase
{
    const float m_DragonsAnimTime = 3, m_DragonsFlyDelayTime = 0.5f, m_DragonsAnimDelayTime = 2, m_DragonsBonusDelayTime = 2;

    /// <summary>Each dragon; it has the tweens of its flight.</summary>
    public List<Node> DragonsAdminObj = [];

    /// <summary>Says how many of it have landed, from 2 to 5.</summary>
    public Label DragonsBetObj = null!;

    public Node DragonsBonusBG = null!;
    public Template DragonsBonus = null!;

    bool m_isTouched;

    public void Init(Node father) => StartRoutine(Play(father));

    public void OnClickDragons() => m_isTouched = true;

    IEnumerator<Wait> Play(Node father)
    {
        yield return Wait.Frame;        // with nothing to show it still ends after its start has returned
        foreach ((int symbol, int count) in Slots.V_DragonsPosList.Where(DragonsBar_pre.Symbols.Contains).CountBy(symbol => symbol).ToList())
        {
            int number = Array.IndexOf(DragonsBar_pre.Symbols, symbol);
            AudioSourceItem? roar = Appear(DragonsAdminObj[number], count);
            double until = World.Now + m_DragonsAnimTime;
            yield return Wait.Until(() => m_isTouched || World.Now >= until);
            roar?.Stop();
            Fly(DragonsAdminObj[number]);
            yield return Wait.Seconds(m_DragonsFlyDelayTime);
            Send(EM_GAMEEVENT.DargonsEnd, number.ToString());
            DragonsAdminObj[number].SetActive(false);
            yield return Wait.Seconds(m_DragonsAnimDelayTime);
        }
        if (Slots.V_DragonsBonus != 0)
        {
            MachineArt.Play("DragonsCollect");
            Send(EM_GAMEEVENT.DargonsEnd, DragonsBar_pre.All);
            yield return Wait.Seconds(m_DragonsBonusDelayTime);
            DragonsBonus_pre panel = DragonsBonus.Create(Node).Get<DragonsBonus_pre>()!;
            panel.Init(Slots.TakeDragonsBonus());
            yield return Wait.Until(() => !panel.Exists());
        }
        father.Send("EndDragons");
    }

    AudioSourceItem? Appear(Node dragon, int count)
    {
        m_isTouched = false;
        DragonsBonusBG.SetActive(true);
        dragon.SetActive(true);
        DragonsBetObj.Text = $"x{count}";
        DragonsBetObj.Node.Parent!.SetActive(count is >= 2 and <= 5);
        return MachineArt.Play("DragonsAppear");
    }

    void Fly(Node dragon)
    {
        MachineArt.Play("DragonsCollect");
        DragonsBonusBG.SetActive(false);
        DragonsBetObj.Node.Parent!.SetActive(false);
        foreach (Tween flight in dragon.Components.OfType<Tween>())
            flight.PlayForward();
    }
}
