using System.Numerics;
using Desktop.Drawing;
using Engine;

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
    public void WhatMovesIsShownOnItsWay(float to, float picture, float shown)
    {
        var between = new DrawList();

        InBetween.Mix(One(0), One(to, picture), 0.25f, between);

        Assert.Equal(new Vector2(shown, 0), between.Quads[0].TopLeft);
        Assert.Equal(1, between.Count);
    }
}
