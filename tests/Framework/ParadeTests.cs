using Engine.Widgets;
using Game.Core;
using Game.Framework.Engine;
using Game.Framework.Reels;
using Game.Framework.Reels.Actions;
using Tests.Rig;

namespace Tests.Framework;

/// <summary>Columns that move together, and the checks after the spin that wait for them.</summary>
public sealed class ParadeTests : IDisposable
{
    readonly MachineTable m_table = new("SugarParade");

    public void Dispose() => m_table.Dispose();

    [Theory]
    [InlineData("1_3_7_0,2,4_2500", "8", 3)]      // they come together, and go back
    [InlineData("1_3_8_1,2,3,4_2500", "6.6", 4)]  // they stand together
    [InlineData("2_3_9_1,2,3_2500", "6.6", 3)]
    [InlineData("1_3_9_0,1,2,3,4_2500", "6.7", 5)]
    [InlineData("2_3_9_0,2,3_2500", "0", 0)]      // they may not move
    [InlineData("1_3_9_0,1_2500", "0", 0)]
    public void A_huge_symbol_covers_columns_that_show_the_same(string play, string wait, int columns)
    {
        NewSlotModel model = NewSlotModel.Instance;
        model.spinResult = new($"""<root><result icons="1,1,1" play="137:{play}"/></root>""", model.colunmsConfig);
        m_table.Heard.Clear();
        ActionGroup.Instance!.PlayActionGroup();
        Assert.Equal(wait, Assert.Single(m_table.Heard.Events, heard => heard.Event == EM_GAMEEVENT.SpinEndRuleCheckAgain).Parameter);
        m_table.Player.Wait(1);
        Assert.Equal(columns > 0 ? ["2.5K"] : [], Huge());
        m_table.Player.Wait(8);
        Assert.Empty(EffectView.Instance!.iconEftsLayer.Children);

        IEnumerable<string> Huge() => EffectView.Instance!.iconEftsLayer.Children.Where(node => node.Name == $"BigSymbol_{play.Split('_')[2]}_{columns}(Clone)")
            .Select(node => node.GetInChildren<Label>()!.Text.TrimStart('$'));
    }
}
