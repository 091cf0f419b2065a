namespace Game.Data.Machines;

public partial class MissionDB
{
    /// <summary>A promotion tile among the machines.</summary>
    public class ActivityWindowInfo
    {
        public string IconType = "1";
        public float IconPosX, IconPosY;
    }

    /// <summary>One notice of the lobby's ticker.</summary>
    public class ScenceJackPotInfo
    {
        public string id = "";
        public int type;
        public int sid; // the machine, possibly plus thousands
        public string name = ""; // the player it speaks of
        public string? bonus;
    }
}
