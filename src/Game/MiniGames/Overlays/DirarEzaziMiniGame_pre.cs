using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.MiniGames.Overlays;

/// <summary>Chilies rain down; each catch holds free spins or more picks. The spin's result has them all already.</summary>
public class DirarEzaziMiniGame_pre : BonusPopup
{
    public Node StartMain = null!, PlayMain = null!;
    public Label FresSpinNumLabel = null!, PickNumLabel = null!, AllPickNumLabel = null!;
    public Rain IconFatherTf = null!;

    List<string> pickList = [];
    int m_AllPick, m_LeftFree, m_caught;

    static PlayType176Parse? Record => NewSlotModel.Instance.spinResult?.Play<PlayType176Parse>();

    protected override void ShowAlert(string Parameter) => Dim(0);

    protected override void OnStart()
    {
        base.OnStart();
        Hear(EM_GAMEEVENT.CheckAlightIconBoom);
        HushMachine();
        PlayMusic("DirarEzaziMiniGameStartClip");
    }

    public void OnClickStart()
    {
        ShowOnly(PlayMain, StartMain, PlayMain);
        (pickList, m_AllPick) = (Record?.pickList ?? [], Record?.pickNum ?? 0);
        SetLable();
        (IconFatherTf.Caught, IconFatherTf.IsLocked) = (ClickIcon, pickList.Count == 0);
        CheckEnd();
    }

    /// <summary>A value below 1 is so many more picks.</summary>
    void ClickIcon(FallingPick chili)
    {
        _ = int.TryParse(pickList[m_caught++], out int value);
        (m_AllPick, m_LeftFree) = (m_AllPick + Math.Max(0, -value), m_LeftFree + Math.Max(0, value));
        ((FlyChili_pre)chili).ClickIcon(value);
        Play(value < 0 ? "DirarEzaziMiniGamePickClip" : "DirarEzaziMiniGameFreeClip");
        IconFatherTf.IsLocked = m_caught == pickList.Count;
        PickNumLabel.Text = m_caught.ToString();
        Invoke(nameof(SetLable), 1);
    }

    void SetLable() => (AllPickNumLabel.Text, FresSpinNumLabel.Text) = (m_AllPick.ToString(), m_LeftFree.ToString());

    /// <summary>A catch has reached its counter.</summary>
    protected override void HandleEvent(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2) => CheckEnd();

    void CheckEnd()
    {
        if (m_caught < pickList.Count || !Once())
            return;
        PlayMusic("DirarEzaziMiniGameEndClip", loop: false);
        Invoke(nameof(BonusEnd), 0.5f);
    }

    void BonusEnd()
    {
        Send(EM_GAMEEVENT.AllAlightIconBoom);
        Record?.pickNum = 0;
        Invoke(nameof(OnClickClose), 3);
    }

    public override void OnClickClose()
    {
        HushMachine(false);
        Close();
    }
}
