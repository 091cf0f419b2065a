/*
 * Starts the game in a rig and checks that its root, tables and data are ready, with the default
 * edition and with 900.
 */
using Game.Core;
using Tests.Rig;

namespace Tests.Core;

public class BootTests
{
    [Fact]
    public void The_root_brings_managers_tables_and_data_and_outlives_its_scene()
    {
        using var rig = new GameRig();

        Assert.Equal("Popups", rig.World.SceneName);
        Assert.Equal("Coral Crown Reels", rig.DB.GameName);
        Assert.True(rig.DB.IsCoralCrownVersion && rig.DB.IsNewTask);
        // Stays null here, while edition 900 must fill it; code that reads it has to allow for
        // both.
        Assert.Null(rig.DB.m_MirethVersionDB);
        Assert.NotNull(rig.DB.m_PropDB);
        Assert.Same(rig.Root, ControlManager.Instance);
    }

    [Fact]
    public void Edition_900_has_its_title_and_its_guide()
    {
        using var rig = new GameRig(edition: "900");

        Assert.Equal((true, "Mirethvale Reel"), (rig.DB.IsMirethvaleReel, rig.DB.GameName));
        Assert.NotNull(rig.DB.m_MirethVersionDB);
    }
}
