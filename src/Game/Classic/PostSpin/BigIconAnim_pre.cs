namespace Game.Classic.PostSpin;

public class BigIconAnim_pre : ViewBase
{
    public void Init(EM_BigAdminType type, Node father, string method) { }
}
