namespace Game.Data.Commerce;

public partial class RaceDB : DataBase
{
    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
