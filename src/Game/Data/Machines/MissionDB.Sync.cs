/*
 * Turns a sync of the lobby into six tabs of machines and gives the tiles of the first four their
 * positions. SlotsInfo_CallBack clears the old catalogue, reads each machine with ReadMachine,
 * files it with Enter, lays the tabs out, and only then has ShowTab copy the chosen tab, with the
 * promotions just placed, and tells the lobby's scene. Enter finds its tab in the m_MissionType
 * field, which must be set before it runs, and fills m_MissionPool, on which the jackpot replies
 * rely. The tabs sort by Index, which fixes the order of the tiles.
 */
using System.Xml;

namespace Game.Data.Machines;

/// <summary>Builds the catalogue anew from the sync of the lobby, and lays its tiles out.</summary>
public partial class MissionDB
{
    public void SlotsInfo_CallBack(string xml, XmlDocument? doc, bool ifScence)
    {
        if (!Open(xml, doc, out Reply root))
            return;
        MissionEmpty.IsCome = true;
        if (root["maxBet"].Split("value").Longs() is { Count: > 0 } bets)
        {
            Player.m_Multiple2.Refill(bets);
            Player.m_MultipleOld2.Refill(bets);
        }
        // A reply without machines may still bring bets, but it leaves the present catalogue
        // standing; clearing starts only past this point.
        if (!root["slots"].Exists)
            return;

        ActivityWindowDic0.Clear();
        ActivityWindowDic3.Clear();
        m_MissionPool.Clear();
        UnLockMissionNum = 0;
        foreach (SortedDictionary<int, MissionInfo> tab in Tabs)
            tab.Clear();
        foreach (Reply slots in root.All("slots"))
        {
            // An element without a type goes to the tab of the one before it, as the field serves
            // as its own fallback.
            m_MissionType = slots.Text("type", m_MissionType);
            foreach (Reply machine in slots.All("s"))
                Enter(ReadMachine(machine, root["base"]));
        }

        MissionJiange.Clear();
        LayOut(m_MissionDic0, -735, isMainTab: true);
        LayOut(m_MissionDic1, -735);
        LayOut(m_MissionDic2, -735);
        LayOut(m_MissionDic3, -635);
        ShowTab();
        Engine.World.Current.Find("ScencePanel")?.Send("InitAllMissionBox");
    }

    /// <summary>Whether a reply's machines, if it has any, can be played: a spin names the machine's own number and its lines.</summary>
    public static bool IsPlayable(Reply root) => root.All("slots").All(tab =>
    {
        Reply[] machines = [.. tab.All("s").Where(machine => machine.Text("sid") != "0" && machine.Int("is_c") != 1)];     // the others are still to come
        // Numbers must differ only within one tab; the same sid in two tabs passes. A reply
        // without slots passes as well, since All is true for an empty sequence.
        return machines.All(machine => machine.Int("sid") > 0 && machine.Int("r") > 0)
            && machines.DistinctBy(machine => machine.Int("sid")).Count() == machines.Length;
    });

    /// <summary>
    /// The place in the array is the tab code, so the order must stay.
    /// </summary>
    SortedDictionary<int, MissionInfo>[] Tabs =>
        [m_MissionDic0, m_MissionDic1, m_MissionDic2, m_MissionDic3, m_MissionDic4, m_MissionDic5];

    /// <summary>Makes the tab named by <see cref="V_NeedMissionType"/> the current list; the tabs of quests and trips never are.</summary>
    public void ShowTab()
    {
        m_MissionDic.Clear();
        ActivityWindowDic.Clear();
        if (V_NeedMissionType is not ("0" or "1" or "2" or "3"))
            return;
        // The machines are shared with the tab, not copied, so a change made through the current
        // list shows in both.
        foreach ((int index, MissionInfo machine) in Tabs[int.Parse(V_NeedMissionType)])
            m_MissionDic.Add(index, machine);
        Dictionary<int, ActivityWindowInfo> promotions = V_NeedMissionType switch
        {
            "0" => ActivityWindowDic0,
            "3" => ActivityWindowDic3,
            _ => [],
        };
        foreach ((int index, ActivityWindowInfo promotion) in promotions)
            ActivityWindowDic.Add(index, promotion);
    }

    void Enter(MissionInfo machine)
    {
        if (!int.TryParse(m_MissionType, out int tab) || tab < 0 || tab >= Tabs.Length)
            return;
        // Index is unique within a tab: the first machine keeps the place, and a later one is
        // logged and enters neither the count nor a jackpot pool.
        if (!Tabs[tab].TryAdd(machine.Index, machine))
        {
            Log.Error("收到重复序号的关卡，关卡序号为:" + machine.Index);
            return;
        }
        if (!machine.islcok)
            UnLockMissionNum++;
        // Panel type -1 keeps a machine out of the pools. TryAdd makes the list for the first
        // machine of a pool and leaves an existing one alone.
        if (machine.AllJackPotPanelType != -1)
        {
            m_MissionPool.TryAdd(machine.AllJackPotID, []);
            m_MissionPool[machine.AllJackPotID].Add(machine.Id);
        }
        if (DB.IsMirethvaleReel && machine.ioState == 2)
        {
            unLockMission_Daily = machine;
            Log.Info($" data unLockMission_Daily -> name:{machine.name} Index:{machine.Index}");
        }
    }

    /// <summary>
    /// The addresses element holds the prefixes for the download and the icon. IconType is settled
    /// first because it shapes both the icon's file name and the tile's place in LayOut: an "it" of
    /// 1 gives 2, unless the phone's type imposes 4, 5 or 9.
    /// </summary>
    MissionInfo ReadMachine(Reply s, Reply addresses)
    {
        var machine = new MissionInfo
        {
            Id = s.Int("sid"),
            IconType = !s.Has("it") ? 1 : Phone.IconType switch
            {
                "2" => 4,
                "5" => 5,
                "9" => 9,
                _ => s.Int("it") + 1,
            },
            jt = s.Has("jt") ? s.Text("jt") : null,
            AdminTest = s.Has("plays") ? s.Text("plays").Split('|') : null,
            name = s.Text("n"),
            alias = s.Text("alias"),
            Index = s.Int("i"),
            IsCome = s.Int("is_c") == 1,
        };
        Log.Info($"_newMission  name:{machine.name}   Index: {machine.Index}");
        // A machine still to come gets only the fields above and its own picture; the rest keep
        // their defaults.
        if (machine.IsCome)
        {
            machine.ComeIcon = s.Text("ci");
            return machine;
        }

        // its entry in the catalogue
        if (s.Has("res"))
            machine.DownUrl = addresses.Text("rs") + s.Text("res");
        // With IconType 2, fox.png becomes fox_2.png.
        if (s.Has("si"))
            machine.IconUrl = addresses.Text("is") + s.Text("si").Replace(".png", $"_{machine.IconType}.png");
        machine.IconAniUrl = s.Text("levelani");
        machine.FileSize = s.Long("rs");
        machine.NeedVer = s.Float("sv");
        machine.adapter = s.Has("adapter") ? s.Text("adapter") : null;
        machine.GameType = (EM_MiniGameType)s.Int("gt", (int)machine.GameType);
        machine.RewardPool = s.Long("p");
        machine.OpenRule = s.Int("r");
        (machine.askType, machine.askValue) = (s.Int("rq"), s.Int("a"));
        machine.ioState = s.Int("io");
        machine.islcok = machine.ioState is 0 or 2;
        machine.isNew = s.Int("in");
        machine.NewGame = s.Int("newgame") == 1;
        machine.SlotsType = [.. s.Split("st").Texts()];
        ReadMovies(machine, s.Split("sh"));

        // its symbols
        machine.icon = s.Has("ic") ? s.Text("ic") : null;
        // The text 1,2_3,4 gives reel 0 the symbols 1 and 2, and reel 1 the symbols 3 and 4.
        foreach ((int reel, Fields icons) in s.Split("ice", '_').Each(',').Index())
            machine.IconOut[reel] = icons.Ints();
        machine.IconOutSpin = s.Split("ne").Ints();
        machine.IconOutFreeSpin = s.Split("fe").Ints();

        // bets
        machine.ConstUseBet = s.Long("lb");
        machine.MinBet = s.Float("mb");
        machine.JackpotBet = s.Split("bj").Longs();
        machine.NewBet = s.Text("bets");

        ReadTournament(machine, s);
        machine.ReadState(s);

        // a feature that waits is entered without a choice of bets
        machine.btc = machine.IsWaiting ? "" : s.Text("btc");
        return machine;
    }

    /// <summary>quick roll, movie behind, movie in front, what starts it joined by "_" or 0, own pick-game scene</summary>
    static void ReadMovies(MissionInfo machine, Fields f)
    {
        (machine.IsQuickRoll, machine.IsMovieBack, machine.IsMovieFont) = (f.Int(0) == 1, f.Int(1) == 1, f.Int(2) == 1);
        if (f.Any && f[3] != "0")
            machine.requireMovie.AddRange(f.Split(3, '_').Ints().Select(trigger => (EM_PlayMovieTrigger)trigger));
        machine.IsUseMiniGame = f.Count > 4 && f.Int(4) == 1;
    }

    void ReadTournament(MissionInfo machine, Reply s)
    {
        machine.isRace = s.Int("itm") == 1;
        if (!machine.isRace)
            return;
        (machine.AllTime, machine.CloseTime) = (s.Int("tdt"), s.Int("tt"));
        (machine.RaceType, machine.RacePool, machine.popleNum) = (s.Int("tty"), s.Text("tp"), s.Int("tps"));
        Settings.MissionInfoPastTime = 0;
    }

    public float ColumnWidth => DB.IsMirethvaleReel ? 140 : Phone.IconType == "2" ? 275 : 260;

    /// <summary>Puts the tiles of a tab into columns, from left to right; x is the column placed last.</summary>
    void LayOut(SortedDictionary<int, MissionInfo> tab, float x, bool isMainTab = false)
    {
        bool hasRoomBelow = false;
        float inGroup = 0;
        PlacePromotion(0);
        foreach (MissionInfo machine in tab.Values)
        {
            // Small tiles count half, tall ones one and wide ones two, so four tall tiles fill a
            // group and a fifth begins the next. A small tile that fits below the last one still
            // joins, so no divider parts the two halves of a column.
            bool isFull = inGroup is 4 or 4.5f && !(hasRoomBelow && machine.IconType == 1);
            if (isMainTab && isFull && Phone.IconType != "2" && DB.GameId != "101")
            {
                // With columns of 260 and no promotion, the fourth tall tile stands at 305, the
                // divider at 355 and the next tall tile at 615.
                x += DB.IsMirethvaleReel ? 0 : 50;
                MissionJiange.Add(x);
                inGroup = 0;
            }
            switch (machine.IconType)
            {
                case 1 when hasRoomBelow:
                    (machine.IconPosX, machine.IconPosY) = (x, -120);
                    inGroup += 0.5f;
                    break;
                case 1:
                    (machine.IconPosX, machine.IconPosY) = (x += ColumnWidth, 120);
                    inGroup += 0.5f;
                    break;
                case 2 or 4 or 5:
                    (machine.IconPosX, machine.IconPosY) = (x += ColumnWidth, 0);
                    inGroup++;
                    break;
                // Covers two columns, whose centres lie one and two widths on, hence 1.5: from
                // -735 with a width of 260 the tile sits at -345 and x ends at -215.
                default:
                    (machine.IconPosX, machine.IconPosY) = (x + 1.5f * ColumnWidth, 0);
                    x += 2 * ColumnWidth;
                    inGroup += 2;
                    break;
            }
            hasRoomBelow = machine is { IconType: 1, IconPosY: 120 };
            PlacePromotion(machine.Id);
        }

        void PlacePromotion(int afterMachine)
        {
            int columns = DB.IsMirethvaleReel ? 2 : 1;     // its columns are narrower than a banner
            // Id 0 means before the first machine. TryAdd comes last in the test, so other tabs
            // and machines not listed add nothing. The banner's centre is one width on when it
            // takes one column and 1.5 when it takes two.
            if (!isMainTab || !Settings.PropagandaAfterIndex.Contains(afterMachine)
                || !ActivityWindowDic0.TryAdd(afterMachine, new() { IconPosX = x + (columns + 1) * ColumnWidth / 2 }))
                return;
            x += columns * ColumnWidth;
            // The last small tile is now behind the banner, so the next one must open a column of
            // its own. inGroup is left alone: promotions don't count towards a full group.
            hasRoomBelow = false;
        }
    }
}
