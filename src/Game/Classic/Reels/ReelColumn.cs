using Game.Features;

namespace Game.Classic.Reels;

/// <summary>
/// One reel of a classic machine: a strip of symbols that moves as one object. To stop, the strip is laid out so that the result
/// arrives at the stop line; the reel runs a little past that line, comes back up to it and has landed.
/// </summary>
public abstract partial class ReelColumn : ViewBase, EventHandler
{
    protected const string Wild = "11";

    /// <summary>The template of a symbol.</summary>
    public Template? SlotsPic_pre;

    public Clip? SlotsStopSoundEff;

    /// <summary>The panel, which is told when the next reel may stop and when this one has landed.</summary>
    public Node? recvObj;

    /// <summary>The reel's number, from 0 on the left.</summary>
    public int m_RowNum;

    /// <summary>Stood in the window from the beginning.</summary>
    public bool m_IsFirstNew;

    /// <summary>Leaves the window for good at its next turn.</summary>
    public bool m_IsDestroy;

    /// <summary>Lands without a call for the next reel: a copy of this one flies to its neighbour first.</summary>
    public bool m_DelayNext;

    /// <summary>The reel is to show another symbol on all cells once it has landed.</summary>
    public bool m_EndChangeIcon;
    public int m_EndChangeIconIndex;

    /// <summary>Lands with a sound of its own.</summary>
    public bool m_NewStopVoice;

    /// <summary>The strip, its lowest symbol first.</summary>
    public readonly List<Sprite> m_ImgObj = [];

    protected MissionDB.MissionInfo m_myMission = null!;

    /// <summary>The panel that this reel's frame hangs in.</summary>
    protected ReelPanel? Panel => Node.Parent?.Parent?.Get<ReelPanel>();

    /// <summary>The symbols of the strip, in the same order.</summary>
    protected abstract List<string> Names { get; }

    /// <summary>Cells in the window.</summary>
    protected abstract int Cells { get; }

    /// <summary>The lowest symbol in the window while the reel stands still, by its place on the strip.</summary>
    protected abstract int FirstInWindow { get; }

    public void F_RecvEndDelay() => m_DelayNext = true;

    public void F_EndChangeIcon(int icon) => (m_EndChangeIcon, m_EndChangeIconIndex) = (true, icon);

    /// <param name="type">Symbol and level, joined by "-".</param>
    public virtual void F_ChangeSpeedSound(string type) => m_NewStopVoice = true;

    /// <summary>Starts to turn.</summary>
    public abstract void F_RunOut(bool freeSpin);

    /// <param name="delay">Turn on for a while first: this reel may bring a feature.</param>
    /// <param name="playerStop">The player doesn't want to wait.</param>
    /// <param name="spinResult">The delay is the one of a result...</param>
    /// <param name="scatterBonus">... or of a scatter or bonus symbol.</param>
    public abstract void F_RecvEnd(bool delay, bool playerStop, bool spinResult, bool scatterBonus = false);

    /// <summary>Hides a symbol while something plays in its place.</summary>
    public void F_HideIconByIndex(int cell)
    {
        if (Stands)
            F_HideIconByIndexSpec(cell);
    }

    /// <summary>Hides a symbol, also while the reel turns.</summary>
    public void F_HideIconByIndexSpec(int cell)
    {
        if (Find(cell) is { } icon)
            icon.Enabled = false;
    }

    public void F_ChangeIconPicByIndex(int cell, string icon)
    {
        if (Stands && Find(cell) is { } sprite)
            sprite.SpriteName = icon;
    }

    /// <summary>Shows another symbol on a cell, which fades in.</summary>
    public virtual void F_ChangeIconPicByIndexAlpha(int cell, string icon)
    {
        F_ChangeIconPicByIndex(cell, icon);
        if (Stands && Find(cell)?.Node.Get<TweenAlpha>() is { } alpha)
            alpha.Enabled = true;
    }

    /// <summary>A booster's wild flashes up in a cell.</summary>
    public virtual void F_StartPropWildAnim(int cell, int timesLeft)
    {
        if (Stands)
            Find(cell)?.Node.Get<SlotsIcon_pre>()?.StartPropWildAnim(timesLeft);
    }

    /// <summary>The whole window shows one symbol.</summary>
    public void F_RealEndChangeIcon(int icon)
    {
        for (int cell = 0; cell < Cells; cell++)
            if (Find(cell) is { } sprite)
                sprite.SpriteName = icon.ToString();
    }

    /// <summary>Shows what was hidden.</summary>
    public virtual void F_ShowHideIcon()
    {
        for (int cell = 0; cell < Cells; cell++)
            if (Find(cell) is { } sprite)
                sprite.Enabled = true;
    }

    /// <summary>Symbols are drawn anew in every frame: there is nothing to mark.</summary>
    public void F_RefrushIcon() { }

    bool Stands => m_IsFirstNew || m_IsDestroy;

    protected Sprite? Find(int cell)
    {
        int place = FirstInWindow + cell;
        if (place >= 0 && place < m_ImgObj.Count)
            return m_ImgObj[place];
        Log.Warning("需要显示的图标超出了控制范围");
        return null;
    }

    /// <summary>Makes a symbol at a place above the others.</summary>
    protected Sprite? CreateIcon(int place, float height)
    {
        if (SlotsPic_pre?.Create(Node) is not { } made)
            return null;
        made.Name = $"SlotsIcon_{m_RowNum}_{place}";
        made.Position = new(0, height, 0);
        if (made.GetInChildren<Sprite>() is not { } icon)
            return null;
        (icon.SpriteName, icon.Variant) = (Names[place], m_variant);
        m_ImgObj.Add(icon);
        return icon;
    }

    /// <summary>The symbols this reel stops on, from the bottom.</summary>
    protected string[] GetResult()
    {
        string[] icons = Slots.F_GetSlotsRowInfo(m_RowNum).Split(',', StringSplitOptions.RemoveEmptyEntries);
        if (icons.Length == 0)
            Log.Warning("当前老虎机图标信息数目不足！");
        return icons;
    }

    /// <summary>Gives a symbol size and depth, on machines whose symbols reach into their neighbours.</summary>
    protected static void SetDepth(Sprite icon, int cell)
    {
        if (MachineFrames.HasLargeSymbols)
            icon.Size = new(MachineFrames.SizeOf(Slots.F_GetIconIntByIndex(cell)));
        if ((Slots.V_SlotsIconNumLow.Count > 0 || Slots.V_SlotsIconNumHigh.Count > 0) && Slots.V_AddIconDList.TryGetValue(cell, out int depth))
            icon.Depth = depth;
    }

    /// <summary>Whether the machine shows long symbols now, which may stick out of the window.</summary>
    protected static bool HasLongIcons(bool inFreeSpins) =>
        Slots.F_IsExitsSlotsType((int)EM_SlotsGameStyle.LongIcon) && (Slots.V_FreeNotLongIcon == "" || !inFreeSpins);

    /// <summary>Shows what a long symbol has in a cell outside the window.</summary>
    protected void ShowPiece(int cell) => ShowPiece(cell, FirstInWindow + cell);

    protected void ShowPiece(int cell, int place)
    {
        string piece = Slots.F_IsNeedChangeForBigIcon(m_RowNum, cell);
        if (piece != "-1" && place >= 0 && place < m_ImgObj.Count)
            m_ImgObj[place].SpriteName = piece;
    }

    public void CleanAllRes()
    {
        Names.Clear();
        m_ImgObj.Clear();
    }

    public void OnLevelQuit()
    {
        UnregisterObjEvent(this);
        CleanAllRes();
        Node.Destroy();
    }

    public void CanEndAnim() => OnLevelQuit();

    public abstract void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2);
}
