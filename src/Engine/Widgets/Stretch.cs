namespace Engine.Widgets;

/// <summary>A piece of one axis of a picture: texture pixels <c>U0</c> to <c>U1</c> lie on layout pixels <c>P0</c> to <c>P1</c>.</summary>
record struct Stretch(float P0, float P1, float U0, float U1);
