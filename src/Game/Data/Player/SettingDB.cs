namespace Game.Data.Player;

public partial class SettingDB : DataBase
{
    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
