using System.Numerics;

namespace Game.Framework.Engine.Adapters;

/// <summary>
/// Fits a machine's reels into the room that a screen leaves them. How a machine differs is told, each overruling the one before, by a
/// table here, by the machine's configuration and by the server.
/// </summary>
public abstract class ReelPanelAdapter : ScreenAdapter
{
    /// <summary>The room is measured in its space.</summary>
    public Node missionRangeRoot = null!;

    /// <summary>The point of the design that keeps its place.</summary>
    public Node missionPlayLocation = null!;

    // the corners of the design
    public Node missionRangeTopLeft = null!, missionRangeTopRight = null!, missionRangeBottomLeft = null!, missionRangeBottomRight = null!;

    // the corners of the room
    public Node missionRangeAdapter_TopLeft = null!, missionRangeAdapter_TopRight = null!;
    public Node missionRangeAdapter_BottomLeft = null!, missionRangeAdapter_BottomRight = null!;

    public float scaleOffset = 1, yOffset;

    /// <summary>Keeps the two values above as they are.</summary>
    public bool isTestMode;

    protected string _fileName = "";
    protected Reply _cfgInfo;
    Fields _serverAdapterData;

    /// <summary>Machines that need other values, by name in lower case.</summary>
    protected virtual (float? scale, float? y) Special(string machine) => (null, null);

    /// <summary>Not on the panel root, which makes no difference between editions either.</summary>
    protected virtual bool IsFitter => true;

    /// <summary>Wide panels are made narrower, but not those of some machines.</summary>
    protected virtual bool CheckSkipLimit(string machine) => !IsFitter;

    protected override void OnStart()
    {
        ReadMachine();
        base.OnStart();
    }

    protected void ReadMachine()
    {
        _fileName = Machine.name.ToLowerInvariant();
        _serverAdapterData = new(Machine.adapter ?? "", ',', "adapter");
        Reply cfg = Reply.Parse(Files.F_GetStringInResPack(Machine.name, "SlotsSet") ?? "<root/>", "SlotsSet");
        SetSlotPanelAnchors(cfg);
        _cfgInfo = cfg["Adapter"];
    }

    /// <summary>Moves the marks at the panel's corners, where others measure it.</summary>
    public void SetSlotPanelAnchors(Reply cfg)
    {
        string panel = NewSlotCtrl.Instance.Exists() ? "SlotPanel" : "Img_Panel";
        Move("_TopLeft", cfg["PanelAnchors"].Split("topLeft"));
        Move("_BottomRight", cfg["PanelAnchors"].Split("bottomRight"));

        void Move(string corner, Fields place)
        {
            if (place.Any && World.Find(panel + corner) is { } mark)
                mark.Position = new(place.Float(0), place.Float(1), 0);
        }
    }

    protected override void Adapt() => AdapterVertical();

    public void AdapterVertical()
    {
        CorrectOffsets();
        float top = Room(missionRangeAdapter_TopLeft).Y, bottom = Room(missionRangeAdapter_BottomLeft).Y;
        float width = Room(missionRangeAdapter_TopRight).X - Room(missionRangeAdapter_TopLeft).X;
        float designHeight = missionRangeTopLeft.Y - missionRangeBottomLeft.Y;
        float designWidth = missionRangeTopRight.X - missionRangeTopLeft.X;

        float scale = (top - bottom) / designHeight * scaleOffset;
        if (!CheckSkipLimit(_fileName) && designWidth * scale > width)
            scale = (width - designWidth) / designWidth * 0.65f + 1;
        Node.Scale = new(scale);
        Node.Y = bottom + (top - bottom) * (missionPlayLocation.Y - missionRangeBottomLeft.Y) / designHeight + yOffset
            + (IsFitter && DB.IsMirethvaleReel ? 40 : 0);
    }

    void CorrectOffsets()
    {
        if (isTestMode)
            return;
        (float? scale, float? y) = Special(_fileName);
        scaleOffset = _serverAdapterData.Any ? _serverAdapterData.Float(0) : _cfgInfo.Float("scaleOffset", scale ?? scaleOffset);
        yOffset = _serverAdapterData.Any ? _serverAdapterData.Float(1) : _cfgInfo.Float("yOffset", y ?? yOffset);
    }

    Vector3 Room(Node corner) => missionRangeRoot.ToLocal(corner.WorldPosition);
}
