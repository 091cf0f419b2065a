using Game.Framework.Engine.Views;
using Game.Framework.Reels.Results;

namespace Game.Framework.Reels;

/// <summary>The reels of a machine whose columns move onto each other, under a huge symbol that is to be heard alone.</summary>
public abstract class ColMoveBaseView : NewSlotFlowView
{
    /// <summary>Others turn the music up again.</summary>
    const float sendInternal = 0.5f;

    bool _stopBgSound;
    float m_sent;

    public void StopBgSound()
    {
        _stopBgSound = true;
        SetMusic(0);
    }

    public void PlayBgSound()
    {
        _stopBgSound = false;
        SetMusic(10);
    }

    void SetMusic(int tenths)
    {
        m_sent = 0;
        SceneMusic.SetVolume(tenths);
    }

    protected override void OnFrame()
    {
        if (_stopBgSound && (m_sent += World.Delta) > sendInternal)
            SetMusic(0);
    }

    public override float StartResetExtendCallBackStart()
    {
        IsNeedHandlerInBridgeFlow_EventType_Three = true;
        return 0;
    }

    public override void OneStopCallBack(int colIndex)
    {
        if (Result != null)
            ColSpeedUpEft(colIndex, (int)PlayType.Type_137_ColMove);
    }

    public override void HandlerInBridgeFlow_EventType_Three() => HandlerInBridgeFlowEnd_EventType_Three(0);
}
