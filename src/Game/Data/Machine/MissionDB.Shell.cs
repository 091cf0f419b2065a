namespace Game.Data.Machine;

public partial class MissionDB
{
    public MissionInfo? F_GetChapterInfoById(int id) => null;

    public void CheckIsMissionIsOpen(int level) { }
}
