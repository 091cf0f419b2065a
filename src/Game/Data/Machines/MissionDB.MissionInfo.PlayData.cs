using static Game.Data.Machines.JackpotTier;

namespace Game.Data.Machines;

public partial class MissionDB
{
    public partial class MissionInfo
    {
        /// <summary>Takes over what the server keeps of the machine's features: entries type:content joined by ";".</summary>
        /// <param name="stake">What the player finds set on the machine: the lobby promises the jackpots that he will see there.</param>
        public void ReadPlayData(Fields plays, long stake)
        {
            HasFeatureChoice = false;
            foreach (Fields play in plays.Each(':'))
                ReadPlay(play.Int(0), play.Split(1, '_'), stake);
        }

        void ReadPlay(int type, Fields f, long stake)
        {
            switch (type)
            {
                // ---- features without jackpots

                case 21:
                    ReadRespin(f);
                    break;
                case 22:
                    (IconNowNum, IconFullNum, IconBonus) = (f.Int(0), f.Int(1), f.Float(2));
                    break;
                case 25:
                    Dragons = f.Text;
                    break;
                case 28 when f.Any:
                    AllJackPotID = f.Int(0);
                    AllJackPot.Refill(f.Split(1).Longs());
                    AllJackPotPanelType = AllJackPot.Count >= 4 ? 1 : AllJackPot.Count == 1 ? 2 : 0;
                    if (f.Count > 2)
                        AllJackPotBet.Refill(f.Split(2).Floats());
                    break;
                case 41:
                    (IconNowNum, IconFullNum, IconBonus, CollectMiniGame) = (f.Int(0), f.Int(1), 0, false);
                    break;
                case 54 when f.Any:
                    CollectSprite9 = f.Text;
                    break;
                case 57 or 195 or 196:
                    (AllTopCollectNum, NowTopCollectNum, RewardTopCollectNum) = (f.Float(0), f.Float(1), f.Int(2));
                    break;
                case 62:
                    CollectWildPos = f.Array(0);
                    CollectWildBet = f.Array(1) ?? CollectWildBet;
                    break;
                case 63:
                    CollectWildSurplusNum = f.Array(0);
                    CollectWildBet = f.Array(1) ?? CollectWildBet;
                    break;
                case 64 when f.Any:
                    CollectSprite12 = f.Text;
                    break;
                case 65:
                    (CollectIconJackPot, CollectIconBonus) = (f.Array(0, '|'), f.Array(1));
                    break;
                case 88:
                    ReadExtraChoice(f);
                    break;
                case 89:
                    SaveRespinBet.Refill(f.By(',').Texts());
                    break;
                case 95:
                    ReadLockRespin(f);
                    break;
                case 102:
                    RovodovAzoriFreeSpinNow = f.Any ? f.Text : null;
                    break;
                case 103:
                    JackPotFourAdd.Refill(f.Split(0).Longs());
                    JackPotFourBase.Refill(f.Split(1).Longs());
                    break;
                case 109 when f.Any:
                    (CollectThreeWildNum, CollectThreeWildLock) = (f.Int(0), [.. f.Array(1)!]);
                    break;
                case 118:
                    DiamondMiniGameAll = f.Any ? f.By(',').Texts() : null;
                    break;
                case 141 when f.Any:
                    (New_JackpotValueLs, New_JackpotBaseRateLs) = (f.Split(0).Longs(), f.Split(1).Longs());
                    break;
                case 143 when f.Any:
                    New_HadCollectDiamonsCount = f.Int(0);
                    break;
                case 152 or 154 when f.Any:
                    new_Filed3 = f.Text;
                    break;
                case 158 when f.Any && f.Int(0) != 1:
                    (new_Filed3, HasFeatureChoice) = (f[1], true);
                    break;
                case 161 when f.Any:
                    (JackpotRomCollect, JackpotRomMaxMult) = (f.Int(0), f.Int(1));
                    break;
                case 162 when f.Any:
                    StandOnEnd = f.Int(0);
                    break;
                case 163 when f.Any:
                    (ZorovevCollectNum, ZorovevWildNum, ZorovevOldBet) = ([.. f.Split(0).Texts()], [.. f.Split(1).Texts()], f.Long(2));
                    for (int reel = 0; reel < Math.Min(ZorovevCollectNum.Count, ZorovevWildNum.Count); reel++)
                        if (ZorovevWildNum[reel] != "0")
                            ZorovevCollectNum[reel] = ZorovevWildNum[reel];
                    break;
                case 179 when f.Any:
                    new_Filed1 = f.Text;
                    if (f.Count > 1)
                        KeepRound(f.Int(1), f.Int(1), f.Long(0));
                    break;
                case 182 when f.Any:
                    new_Filed1 = f.Text;
                    if (f.Count > 1)
                        KeepRound(f.Int(1), 2, f.Long(0));
                    break;
                case 200 or 212 when f.Any:
                    new_Filed1 = f.Text;
                    break;
                case 211 when f.Any:
                    new_Filed1 = f.Text;
                    if (f.Count > 2)
                        KeepRound(f.Int(2), f.Int(2), f.Long(0));
                    break;

                // ---- features with jackpots: their values, by how much they grow with the stake, then the rest

                case 29 when f.Any:
                    (OneJackPotGo, OneJackPotAll) = (f.Int(0), f.Int(1));
                    SetValues(f.Split(2), Minor, Major, Grand);
                    break;
                case 58:
                    SetValues(f.Split(0), Minor, Major, Grand);
                    if (!f.Any)
                        (OnceCollectPos, OnceRewardNum) = (null, 0);
                    break;
                case 59:
                    SetValues(f.Split(0), Minor, Major, Grand);
                    ReadNewRespin(f, 1);
                    break;
                case 79 or 84:
                case 146 or 167 or 171 when f.Any:
                    Three();
                    break;
                case 99:
                    Three();
                    (MinersBrokenPos, MinersBrokenNum, MinersTurntableNum) = f.Any ? (f.Array(2), f[3], f[4]) : (null, "0", "0");
                    break;
                case 107:
                    ThreeWithMini();
                    ReadNewRespin(f, 2);
                    break;
                case 108 when f.Any:
                    (OneJackPotGo, OneJackPotAll) = (f.Int(0), f.Int(1));
                    SetValues(f.Split(2), Minor, Major, Grand);
                    SetGrowth(f.Split(3), Minor, Major, Grand);
                    break;
                case 111:
                    CuddlyPlayAllDate = f.Any ? f.Texts() : null;
                    Three();
                    if (f.Any)
                        CuddlyPlayOldLv = f[2];
                    break;
                case 113 or 168 when f.Any:
                    if (type == 113)
                        Three();
                    else
                        Four(Minor, Minor, Minor, Major, Grand);
                    WinRespinLockLv = f.Int(2);
                    if (f.Split(3) is { Count: > 1 } locked)
                    {
                        WinRespinLockPos = [.. locked.Texts()];
                        SetLockRespin(true);
                    }
                    break;
                case 114:
                    if (f.Any)
                        ThreeWithMini();
                    FredsMisWalkerGreen = f.Count > 3 ? f.Array(3) : null;
                    break;
                case 119 or 130 or 156 or 165 or 166 or 174 or 199 when f.Any:
                    Four();
                    break;
                case 122 when f.Any:
                    SetValues(f.Split(0), Mini, Minor, Major, Grand, Mega);
                    SetGrowth(f.Split(1), Mini, Minor, Major, Grand, Mega);
                    ShowJackpots(stake, Mini, Mini, Minor, Major, Grand);
                    break;
                case 140 when f.Any:
                    SetValues(f.Split(0), Mini, Minor, Major);
                    SetGrowth(f.Split(1), Mini, Minor, Major);
                    ShowJackpots(stake, Mini, Mini, Mini, Minor, Major);
                    (New_RespinLeftTime, New_RespinTotalTime, New_BaseBet) = (f.Int(2), f.Int(3), f.Long(4));
                    (RoseInfo, GlodenRoseInfo, New_JackpotTotal) = (f[5], f[6], f.Long(7));
                    break;
                case 147 or 203 when f.Any:
                    Four();
                    (New_HadCollectFishCount, New_BetValue) = (f.Int(2), f.Long(3));
                    break;
                case 151 when f.Any:
                    Four(Minor, Minor, Minor, Major, Grand);
                    (new_Filed1, new_Filed2) = (f[2], f.Count > 3 ? f[3] : new_Filed2);
                    break;
                case 153 when f.Any:
                    Four();
                    (New_UnLockBet, New_RespinLeftTime) = (f.Long(2), f.Int(3));
                    if (New_RespinLeftTime > 0)
                        New_RespinTotalTime = 3;
                    New_SingleLineBet = New_BaseBet = f.Long(4);
                    (new_Filed1, new_Filed2, new_Filed3) = (f[5], f[6], f[7]);
                    break;
                case 157 when f.Any:
                    Four();
                    (int played, int total) = (f.Split(3, '-').Int(0), f.Split(3, '-').Int(1));
                    (New_RespinLeftTime, New_RespinTotalTime) = played != total || total < 0 ? (total - played, total) : (-1, -1);
                    (new_Filed1, new_Filed2) = (f[2], f[4]);
                    New_SingleLineBet = New_BaseBet = f.Long(5);
                    break;
                case 159 when f.Any:
                    Four();
                    (int left, int all) = (f.Split(2, '-').Int(0), f.Split(2, '-').Int(1));
                    (New_RespinLeftTime, New_RespinTotalTime) = left > 0 && all > 0 ? (left, all) : (-1, -1);
                    New_SingleLineBet = New_BaseBet = f.Long(3);
                    (new_Filed1, new_Filed2) = (f[4], $"____{f[5]}_");
                    break;
                case 160 when f.Any:
                    Four();
                    JackpotLockBase = f.Long(2);
                    break;
                case 164 when f.Any:
                    Four();
                    ZorovevTurntableWildNum = f.Count == 3 ? f.Int(2) : 0;
                    break;
                case 175 when f.Any:
                    Four();
                    ChiliFlyIconDir.Clear();
                    if (f.Count > 2)
                        New_BetValue = f.Long(2);
                    if (f.Has(3))
                        foreach (string icon in f.Split(3).Texts())
                            ChiliFlyIconDir[icon.Split('~')[0]] = icon.Length > 3 ? icon[3..] : "";
                    break;
                case 177 when f.Any:
                    Four();
                    New_SingleLineBet = New_BaseBet = f.Long(2);
                    (new_Filed1, new_Filed2) = (f[3], f[4]);
                    break;
                case 180 or 202 when f.Any:
                    Four();
                    if (f.Count <= 4)
                        break;
                    KeepRound(f.Int(4), f.Int(4), f.Long(2));
                    if (f.Int(4) >= 1 && f.Count > 5)
                        new_Filed1 = f[5];
                    new_Filed2 = f.Count > 6 ? f[6] : new_Filed2;
                    new_Filed3 = f.Count > 7 ? f[7] : new_Filed3;
                    break;
                case 187 or 188 or 189 or 198 or 201 when f.Any:
                    Four();
                    AllJackPotBet.Refill(f.Split(2).Floats());
                    if (f.Count > 3)
                        new_Filed1 = f[3];
                    break;
                case 192 when f.Any:
                    SetValues(f.Split(0), Mini, Minor, Maxi, Major, Grand);
                    SetGrowth(f.Split(1), Mini, Minor, Maxi, Major, Grand);
                    ShowJackpots(stake, Mini, Minor, Maxi, Major, Grand);
                    AllJackPotBet.Refill(f.Count > 2 ? f.Split(2).Floats() : []);
                    break;
                case 210 when f.Any:
                    OnceMini = OnceMinor = OnceMajor = OnceGrand = f.Split(0).Long(0);
                    OnceMiniBase = OnceMinorBase = OnceMajorBase = OnceGrandBase = f.Split(1).Long(0);
                    ShowJackpots(stake, Mini, Mini, Minor, Major, Grand);
                    new_Filed2 = f.Text;
                    break;
                case 213 when f.Any:
                    SetValues(f.Split(0), Mini, Major, Grand);
                    SetGrowth(f.Split(1), Mini, Major, Grand);
                    (OnceMinor, OnceMinorBase) = (OnceMini, OnceMiniBase);
                    ShowJackpots(stake, Minor, Minor, Minor, Major, Grand);
                    new_Filed1 = f.Text;
                    break;
                case 215 when f.Any:
                    Four(Minor, Minor, Minor, Major, Grand);
                    new_Filed1 = f.Text;
                    break;
            }

            void Three()
            {
                SetValues(f.Split(0), Minor, Major, Grand);
                SetGrowth(f.Split(1), Minor, Major, Grand);
                if (f.Any)
                    ShowJackpots(stake, Minor, Minor, Minor, Major, Grand);
            }

            void ThreeWithMini()
            {
                Three();
                if (f.Any)
                    ShowJackpots(stake, Mini, Mini, Minor, Major, Grand);
            }

            void Four(params ReadOnlySpan<JackpotTier> slots)
            {
                SetValues(f.Split(0), Mini, Minor, Major, Grand);
                SetGrowth(f.Split(1), Mini, Minor, Major, Grand);
                ShowJackpots(stake, slots.Length > 0 ? slots : [Mini, Mini, Minor, Major, Grand]);
            }
        }
    }
}
