namespace Game.Net;

public partial class SDKCtrl : DataBase
{
    public override void F_InitData() { }

    public override void F_ReSetData() { }

    public override void CheckAllDataReal() { }
}
