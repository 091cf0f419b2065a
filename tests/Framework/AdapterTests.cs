using System.Numerics;
using Engine;
using Game.Data.Machines;
using Game.Framework.Engine.Adapters;
using Tests.Rig;

namespace Tests.Framework;

/// <summary>Parts of the screen that are laid out for its shape.</summary>
public sealed class AdapterTests : IDisposable
{
    readonly GameRig m_rig = new();

    public void Dispose() => m_rig.Dispose();

    static Node At(Node parent, float x, float y)
    {
        var node = new Node { Position = new(x, y, 0) };
        node.SetParent(parent);
        return node;
    }

    /// <summary>A design of 1000 x 500 in some room; its own place is the middle.</summary>
    [Theory]
    [InlineData("dovidodivoveri", "", 2000, 1000, 1.78f, 0)] // the table of machines
    [InlineData("other", "", 2000, 500, 1, 0)]
    [InlineData("other", "0.5,30", 2000, 500, 0.5f, 30)] // the server
    [InlineData("other", "", 900, 500, 0.935f, 0)] // too wide
    [InlineData("dudozirud", "", 900, 500, 1, 0)] // too wide, but allowed to be
    public void Reels_fit_into_their_room(string machine, string adapter, float width, float height, float scale, float y)
    {
        m_rig.DB.m_slotsDB.m_NowMission = new MissionDB.MissionInfo { name = machine, adapter = adapter };
        var room = new Node("Room");
        room.SetParent(null);
        var fitted = new Node("Fitted");
        fitted.SetParent(room);
        fitted.Add(new OldFrameworkViewAdapter
        {
            missionRangeRoot = room,
            missionPlayLocation = At(room, 0, 0),
            missionRangeTopLeft = At(room, -500, 250),
            missionRangeTopRight = At(room, 500, 250),
            missionRangeBottomLeft = At(room, -500, -250),
            missionRangeBottomRight = At(room, 500, -250),
            missionRangeAdapter_TopLeft = At(room, -width / 2, height / 2),
            missionRangeAdapter_TopRight = At(room, width / 2, height / 2),
            missionRangeAdapter_BottomLeft = At(room, -width / 2, -height / 2),
            missionRangeAdapter_BottomRight = At(room, width / 2, -height / 2),
        });
        m_rig.Player.Wait(0.5f);
        Assert.Equal(scale, fitted.Scale.X, 0.001f);
        Assert.Equal(y, fitted.Y, 0.001f);
    }

    [Fact]
    public void Bars_are_moved_once_however_often_they_are_looked_at()
    {
        m_rig.World.Portrait = true;
        var screen = new Node();
        screen.SetParent(null);
        Node top = At(screen, 0, 600), bottom = At(screen, 0, -600), corner = At(screen, 0, 0);
        screen.Add(new SpecialAdapter_V
        {
            topBannerYOffset = 5, bottomBannerYOffset = -7, bottomScaleOffset = 0.1f,
            topBanner = top, bottomBanner = bottom, rightActivitys = At(screen, 300, 0), mainCamera = At(screen, 0, 0), gameBgObj = At(screen, 0, 0),
            missionRangeAdapter_topLeft = corner, missionRangeAdapter_topRight = corner,
            missionRangeAdapter_bottomLeft = corner, missionRangeAdapter_bottomRight = corner,
        });
        m_rig.Player.Wait(1);
        Assert.Equal((605, -607, new Vector3(1.1f, 1.1f, 1)), (top.Y, bottom.Y, bottom.Scale));
    }
}
