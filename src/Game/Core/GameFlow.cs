namespace Game.Core;

/// <summary>Checks after a spin, and on the way into the lobby, that may open a popup. Each is made once per spin.</summary>
public partial class GameFlow : DataBase
{
    public override void F_InitData() => Log.Info("Init GameFlow ...");

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
