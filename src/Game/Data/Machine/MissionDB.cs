namespace Game.Data.Machine;

public partial class MissionDB : DataBase
{
    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
