namespace Engine.Widgets;

enum ButtonState : byte { Rest, Hover, Down, Off }
