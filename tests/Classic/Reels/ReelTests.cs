using Game.Core;

namespace Tests.Classic.Reels;

public class ReelTests
{
    const string Tall = """<LongIcon id="56" show="1,2,31"/><LongIcon id="59" show="1,2,40"/><LongIcon id="62" show="1,2,49"/>""";

    [Theory]
    [InlineData(EM_SlotPanelType.ThreeToFive, "1,2,3,4,5,6,7,1,2,3,4,5,6,7,1")]
    [InlineData(EM_SlotPanelType.FourToFive, "1,2,3,4,5,6,7,1,2,3,4,5,6,7,1,2,3,4,5,6")]
    [InlineData(EM_SlotPanelType.FiveToFive, "1,2,3,4,5,6,7,1,2,3,4,5,6,7,1,2,3,4,5,6,7,1,2,3,4")]
    [InlineData(EM_SlotPanelType.ThreeFourFiveFourThree, "1,2,3,4,5,6,7,1,2,3,4,5,6,7,1,2,3,4,5")]
    [InlineData(EM_SlotPanelType.ThreeThreeThree, "1,2,3,31,32,33,34,35,36,37,38,39,5,6,7")]
    public void Reels_land_one_after_another_on_what_the_server_says(EM_SlotPanelType type, string icons)
    {
        using var rig = new ReelRig(type, type == EM_SlotPanelType.ThreeThreeThree ? Tall : "");
        for (int spin = 0; spin < 3; spin++)
        {
            rig.Spin(icons);

            Assert.Equal(icons, rig.Seen);
            Assert.Equal(1, rig.SpinEnds);
            Assert.Equal(rig.Landed.Order(), rig.Landed);
            Assert.Equal(type == EM_SlotPanelType.ThreeThreeThree ? 3 : 5, rig.Landed.Distinct().Count());
            icons = string.Join(',', icons.Split(',').Reverse());
        }
    }
}
