namespace Game.Core.Views;

/// <summary>Depths of the screen's layers.</summary>
public enum Layers
{
    BG = 0,
    Top = -50, Bottom = -50, Left = -50, Right_0 = -50, Right_1 = -51,
    Tips = -200,
    Alert_0 = -350, Alert_1 = -351, Alert_2 = -352,
}
