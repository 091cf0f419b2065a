namespace Game.Data.Machines;

public partial class SlotsMachineDB
{
    /// <summary>One jackpot of the jackpot bar.</summary>
    public class JackPotData
    {
        public double JackPotValue; // at any bet
        public double JackPotBase; // its growth with the stake
        public int JackPotGo; // symbols collected
        public int JackPotAll; // symbols needed
        public double JackPotBonus; // its payout in the last spin
    }

    /// <summary>One dragon of the dragons bar.</summary>
    public class DragonsData
    {
        public int DragonsIndex; // its symbol: 8, 9, 10 or 20
        public int DragonsGo; // symbols collected
        public int DragonsAll; // symbols needed
        public float DragonsBet;
    }

    /// <summary>A symbol that covers several cells of a reel.</summary>
    public class LongIcon
    {
        public int id;
        public string[] show = []; // its pieces, from the top
        public string active = ""; // animation
        public string freeSpinAct = ""; // animation in free spins
        public string icon = "";
    }

    /// <summary>A feature that changes symbols into wilds.</summary>
    public class ChangeWild
    {
        public string CollectEffNum = "", FristCollectEffNum = "";
        public int id;
        public string active = "", shoot = "", shootOffset = "", Play = "", shootBoom = "", shootThree = "";
        public string VarudodavoSpc = "", FreeSpinWild = "";
        public int ChangeWildEff = -1, ChangeWildFree = -1;
    }

    /// <summary>Animations of combined blocks.</summary>
    public class CombBlock
    {
        public string Same2x2 = "", Same3x3 = "";
    }

    public class BigIconAdmin
    {
        public string BigIconAdmin3x3 = "";
    }

    /// <summary>Pictures of the paytable.</summary>
    public class PlayTable
    {
        public string Left = "", Right = "", End = ""; // parts that every page shows
        public string BG = ""; // the pages, joined by ","
        public string BackGround = "";
        public string Button = "1"; // "2" hides the viewer's first button
    }
}
