namespace Game.Core;

public partial class DBManager
{
    public bool OutLogOpen;

    public void F_ChangeScence(string scenceName, string spinId = "") { }
}
