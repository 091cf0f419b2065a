/*
 * Shows a popup in one of two modes and closes it on a timer or a click. ShowAlert must run before
 * OnStart, because the mode it stores picks the content there and the delay, 3 seconds for the
 * count and 2.5 for the announcement.
 */
using System.Numerics;

namespace Game.Features.Respins;

/// <summary>Tells of respins, or of the one that comes. It closes by itself.</summary>
public class ReSpinStart_pre : MachinePopup
{
    public Node FirstObj = null!, SecondObj = null!;
    public Label FreeSpinNum = null!, FreeSpinNum2 = null!;
    public Label? FreeSpinNumTitle, FreeSpinNumTitle2;
    public Sprite? MissionIcon, MissionIcon2, BGUp;

    AudioSourceItem? m_EffSource;
    bool m_isSecond;

    /// <param name="Parameter">"1" counts the respins; else they are announced.</param>
    protected override void ShowAlert(string Parameter) => m_isSecond = Parameter == "1";

    protected override void OnStart()
    {
        base.OnStart();
        m_EffSource = MachineArt.Play("RespinTrigger");
        if (m_isSecond)
            ShowCount();
        else
        {
            FreeSpinNum.Text = (Slots.V_RespinAll - 1).ToString();
            MachineArt.ShowMachine(MissionIcon);
        }
        Invoke(nameof(OnClickClose), m_isSecond ? 3 : 2.5f);
    }

    /// <summary>
    /// The total includes the spin that won the respins, hence the minus one. With 6 in all and 5
    /// left, the text gets 1 and 5, and the caption, if there is one, gets 5. With 3 left it gets 3
    /// and 5, and under a caption the number moves to its parent's origin.
    /// </summary>
    void ShowCount()
    {
        (int all, int left) = (Slots.V_RespinAll, Slots.V_RespinNum);
        bool hasCaption = Slots.V_RespinLab != "";
        FirstObj.SetActive(false);
        SecondObj.SetActive(true);
        if (hasCaption && all != left + 1)
            FreeSpinNum2.Node.Position = Vector3.Zero;
        else if (hasCaption && FreeSpinNumTitle2 != null)
        {
            FreeSpinNumTitle2.Enabled = true;
            FreeSpinNumTitle2.Text = Text(10300, all - 1);
        }
        if (!MachineArt.ShowInPopup(BGUp, hasCaption ? "ReSpinBG2" : "ReSpinBG"))
        {
            FreeSpinNumTitle?.Enabled = true;
            MachineArt.ShowMachine(MissionIcon2);
        }
        FreeSpinNum2.Text = Text(10283, all - left, all - 1);
    }

    public void OnClickStart() => OnClickClose();

    /// <summary>
    /// The timer and a click both end here; Once lets only one of them stop the sound and close.
    /// </summary>
    public override void OnClickClose()
    {
        if (!Once())
            return;
        m_EffSource?.Stop();
        Close(EM_AlertRetVal.OK);
    }
}
