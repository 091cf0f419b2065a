using System.Numerics;
using Game.Features;

namespace Game.Classic.PostSpin.Shows;

/// <summary>Announces a big win while the reels still turn.</summary>
public class BreakingNews_pre : MachinePopup
{
    /// <summary>Templates of "_BreakingNews" and their places, by the number that a machine names.</summary>
    public List<string> EffList = [];
    public List<Vector3> EffPos = [];

    public Node Eff = null!;

    Node? _eftObj;
    AudioSourceItem? m_IconSource;

    protected override void ShowAlert(string Parameter) => Dim(0);

    /// <summary>The back button doesn't end it: the reels wait as long anyway.</summary>
    protected override void OnStart()
    {
        m_IconSource = MachineArt.Play("BeforeBigWinSound") ?? MachineArt.Play("BreakingNewsClip");
        SceneMusic.SetVolume(3);
        Invoke(nameof(OnClickClose), Slots.V_BeforeBigWinTime2);
        _eftObj = Assets.Template("_BreakingNews/" + EffList.ElementAtOrDefault(Slots.V_BeforeBigWinEff2))?.Create(Eff);
        if (_eftObj is null)
            return;
        _eftObj.Position = EffPos.ElementAtOrDefault(Slots.V_BeforeBigWinEff2);
        if (World.Find(FunctionUtil.IsNewFramework() ? "SlotPanel" : "Img_Panel") is not { } reels)
            return;
        _eftObj.SetParent(reels.Parent);
        _eftObj.Position = new(0, 0, _eftObj.Z);
    }

    public override void OnClickClose()
    {
        m_IconSource?.Stop();
        SceneMusic.SetVolume(10);
        _eftObj?.Destroy();
        Slots.StopSpinTime = 0;
        Close(EM_AlertRetVal.Cancel);
    }
}
