using Game.Framework.Engine;
using Game.Framework.Reels.Layouts;

namespace Game.Framework.Reels;

/// <summary>Here: how the strip moves. It swings up first, then rolls down; at the end it falls back to its place or shakes itself into it.</summary>
public partial class SlotColumn
{
    enum Motion { Rest, WindUp, Roll, Approach, Rebound, Shake }

    /// <summary>Seconds from one speed to another.</summary>
    const float Ramp = 0.1f;

    /// <summary>Part of a symbol's height by which the strip swings up, and runs past its place.</summary>
    const float Swing = 0.6f;

    /// <summary>Part by which symbols at the edge of the window are smaller.</summary>
    const float EdgeShrink = 0.09f;

    const int Shakes = 6;
    const float ShakeWidth = 0.09f, ShakeSpeed = 0.25f;

    /// <summary>A machine's own steps at every start, and at every end.</summary>
    public Action? CustomRollStartCall, CustomRollEndCall;

    Motion m_motion;
    float m_time;                   // seconds in this motion
    float _originalSpeed, _startRollY, _stopTargetY;
    float _nextIconResetToY;        // place on the strip for the next symbol that comes back
    float _nextResetY;              // height of the strip at which symbols are to come back
    bool _needRollScale = true;
    RollStopAnchor _curStopAnchor;
    RollStopEffect _curStopEffect;
    Action<int>? _stopCallBack;
    AudioSourceItem? _speedUpAs;
    int m_shakes, m_direction;
    float m_amplitude;

    /// <summary>Units in a second.</summary>
    public float rollSpeed { get; set; }

    public bool IsRolling => m_motion != Motion.Rest;

    public void StartRoll()
    {
        BringBack();
        startChangeIconIndex = -1;
        FillBelow();
        _startRollY = _iconsParentTF.Y;
        rollSpeed = _originalSpeed;
        CleanView();
        Go(Motion.WindUp);
        CustomRollStartCall?.Invoke();
    }

    /// <param name="stopCallBack">Told when the column stands.</param>
    /// <param name="stopPreCallBack">Told at once: the result is on the strip, still above the window.</param>
    public void StopRoll(RollStopAnchor stopAnchor, RollStopEffect stopEffect, Action<int>? stopCallBack = null, Action<int>? stopPreCallBack = null)
    {
        (_curStopAnchor, _curStopEffect, _stopCallBack) = (stopAnchor, stopEffect, stopCallBack);
        SetStopResult(true);
        stopPreCallBack?.Invoke(myColIndex);
        Go(Motion.Approach);
    }

    /// <summary>Rolls faster, by so many symbols a second, to be watched.</summary>
    public void SpeedUp(int value)
    {
        rollSpeed += _iconHeight * value;
        _speedUpAs = NewSlotCtrl.PlaySound("SpcSpeedUp");
    }

    void Go(Motion motion)
    {
        m_motion = motion;
        m_time = 0;
        if (motion is Motion.Roll or Motion.Rebound or Motion.Shake)
            foreach (SlotIcon icon in _slotIcons)
                icon.sp.Variant = motion == Motion.Roll ? "-fast" : "";
    }

    /// <summary>Rolling carries the strip down without end; far from zero its places would become inexact.</summary>
    void BringBack()
    {
        float way = _iconsParentTF.Y;
        _iconsParentTF.Y = 0;
        foreach (Node child in _iconsParentTF.Children)
            child.Y += way;
        _nextIconResetToY += way;
        _nextResetY -= way;
    }

    /// <summary>The strip swings up before it rolls, the higher the faster it is: what then comes into sight below is taken from its top.</summary>
    void FillBelow()
    {
        float rise = Swing * _iconHeight + _originalSpeed * Ramp / 2;
        while (_slotIcons[0] is var lowest && HeightOf(lowest) > ClipBottom + ResetStep / 2 - rise)
        {
            SlotIcon highest = _slotIcons[^1];
            _slotIcons.RemoveAt(_slotIcons.Count - 1);
            _slotIcons.Insert(0, highest);
            highest.Node.Y = lowest.Node.Y - ResetStep;
            highest.UpdateDepth(lowest.GetDepth() + 1);
            _nextIconResetToY -= ResetStep;
            _nextResetY += ResetStep;
        }
    }

    protected override void OnFrame()
    {
        if (m_motion == Motion.Rest)
            return;
        float dt = World.Delta, y = _iconsParentTF.Y;
        switch (m_motion)
        {
            case Motion.WindUp:
                y += Eased(0, 1) * dt;
                break;
            case Motion.Roll:
                y += Eased(1, -1) * dt;
                break;
            case Motion.Rebound:
                y += Eased(Swing, 0.25f) * dt;
                break;
            case Motion.Approach:
                y -= rollSpeed * dt;
                break;
            case Motion.Shake:
                y += rollSpeed * ShakeSpeed * m_direction * dt;
                break;
        }
        m_time += dt;
        _iconsParentTF.Y = y;
        CheckWay(y);
        ScaleIcons();
    }

    /// <summary>The speed on the way from one part of the full one to another.</summary>
    float Eased(float from, float to) => rollSpeed * float.Lerp(from, to, Math.Min(1, m_time / Ramp));

    void CheckWay(float y)
    {
        switch (m_motion)
        {
            case Motion.WindUp when y - _startRollY >= Swing * _iconHeight:
                Go(Motion.Roll);
                break;
            case Motion.Roll when y <= _nextResetY:
                ResetBottomIcon();
                break;
            case Motion.Approach when _curStopEffect == RollStopEffect.RollBack && y < _stopTargetY - Swing * _iconHeight:
                Go(Motion.Rebound);
                break;
            case Motion.Approach when _curStopEffect != RollStopEffect.RollBack && y < _stopTargetY:
                (m_shakes, m_direction, m_amplitude) = (0, -1, ShakeWidth * _iconHeight);
                Go(Motion.Shake);
                break;
            case Motion.Rebound when y > _stopTargetY:
                Settle();
                break;
            case Motion.Shake when (y - _stopTargetY) * m_direction > m_amplitude:
                m_direction = -m_direction;
                m_amplitude -= ShakeWidth * _iconHeight / Shakes;
                if (++m_shakes == Shakes)
                    Settle();
                break;
        }
    }

    void Settle()
    {
        _iconsParentTF.Y = _stopTargetY;
        m_motion = Motion.Rest;
        FunctionUtil.StopAndReleaseAudioSource(ref _speedUpAs);
        Action<int>? stopped = _stopCallBack;
        _stopCallBack = null;
        stopped?.Invoke(myColIndex);
        CustomRollEndCall?.Invoke();
    }

    /// <summary>Brings every symbol that has left the window back above the others. The lowest one changes in any case.</summary>
    void ResetBottomIcon()
    {
        do
        {
            SlotIcon lowest = _slotIcons[0];
            lowest.UpdateDepth(iconMinDepth--);
            lowest.ClearLabel();
            if (!_emptyIcons.Contains(lowest))
                ShowFiller(lowest);
            else
                lowest.RefreshIcon(Empty);
        }
        while (RaiseLowest());
    }

    bool RaiseLowest()
    {
        SlotIcon lowest = _slotIcons[0];
        if (HeightOf(lowest) > ClipBottom - _iconHeight)
            return false;
        _slotIcons.RemoveAt(0);
        _slotIcons.Add(lowest);
        lowest.Node.Y = _nextIconResetToY;
        _nextIconResetToY += ResetStep;
        _nextResetY -= ResetStep;
        return true;
    }

    /// <summary>The height of a symbol in the column's window, whose middle is 0.</summary>
    float HeightOf(SlotIcon icon) => _iconsParentTF.Y + icon.Node.Y;

    void ScaleIcons()
    {
        if (!_needRollScale)
            return;
        foreach (SlotIcon icon in _slotIcons)
            if (MathF.Abs(HeightOf(icon)) is var way && way - _iconHeight / 2 <= ClipTop)
            {
                float scale = 1 - way * EdgeShrink / ClipTop;
                icon.Node.Scale = new(scale, scale, 1);
            }
    }
}
