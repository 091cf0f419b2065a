using System.Numerics;
using Desktop.Drawing;
using Engine;
using Engine.Widgets;

namespace Tests.Desktop;

public class InBetweenTests
{
    static readonly Texture s_sheet = new("sheet", 10, 10, () => []);

    static DrawList One(float x, float picture = 0)
    {
        var list = new DrawList();
        list.Clear();
        list.Add() = new Quad { Texture = s_sheet, TopLeft = new(x, 0), U0 = picture, Color = Color.White };
        return list;
    }

    [Theory]
    [InlineData(40, 0, 10)]         // on its way
    [InlineData(400, 0, 400)]       // a symbol that left below and came back above has jumped
    [InlineData(40, 0.5f, 40)]      // another picture
    public void What_moves_is_shown_on_its_way(float to, float picture, float shown)
    {
        var between = new DrawList();

        InBetween.Mix(One(0), One(to, picture), 0.25f, between);

        Assert.Equal(new Vector2(shown, 0), between.Quads[0].TopLeft);
        Assert.Equal(1, between.Count);
    }

    [Fact]
    public void What_stays_is_found_among_what_comes_and_goes()
    {
        Sprite gone = new(), stays = new(), comes = new();
        DrawList between = new(), before = Of((gone, 0), (stays, 0)), after = Of((comes, 40), (stays, 40), (comes, 40));

        InBetween.Mix(before, after, 0.25f, between);

        Assert.Equal([40, 10, 40], between.Quads.Take(between.Count).Select(quad => quad.TopLeft.X));
    }

    static DrawList Of(params (Widget Owner, float X)[] quads)
    {
        var list = new DrawList();
        list.Clear();
        foreach ((Widget owner, float x) in quads)
            list.Add() = new Quad { Texture = s_sheet, Owner = owner, TopLeft = new(x, 0) };
        return list;
    }
}
