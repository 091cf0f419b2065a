/*
 * Overrides three DataBase methods with empty bodies, so calling them here does nothing.
 */
namespace Game.Data.Machine;

public partial class RedoubleDB : DataBase
{
    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
