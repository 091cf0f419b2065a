using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.PlayTypes.Blocks;

/// <summary>Wilds stand in tall pieces, and grow over their reels in the free spins, which the player may choose in place of respins.</summary>
public class PlayType_DoroviVirovod_Normal_pre : PrizePlayType
{
    const int Wild = NewSlotConst.IconType_11_Wild;
    const string TallAtlas = "StandWildLoop_256", TallTexture = "BigRankWild", TallSprite = "01";
    const float TallHeight = 550;

    /// <summary>Says that the free spins pay double.</summary>
    public Node doublePayRoot = null!;

    /// <summary>Says how the feature is won; the other shows in its place while that is played.</summary>
    public Node playTypeTipsObj = null!, playTypeLianZiRightObj = null!;

    bool haveLong;

    static bool HasOpenChoice => DoroviVirovod2_FreespinRespinSelect_pre.SavedOffer != null;

    public override float InitExtendStart()
    {
        slotView.UpdateIconAnimZDepth(-100);
        if (HasOpenChoice)
        {
            Popups.F_WaitForShowAlert(EM_AlertStyle.DoroviVirovod2_FreespinRespinSelect, 1, DoroviVirovod2_FreespinRespinSelect_pre.Login);
            return 0;
        }

        bool isFree = NewSlotCtrl.IsInFreeSpin;
        if (isFree)
            After(0.5f, () => Send(EM_GAMEEVENT.FreespinChangBg, "MainBg2"));
        doublePayRoot.SetActive(isFree && !Respins.IsInRespin);
        SetTypeTipsObjShow(!isFree && !Respins.IsInRespin);
        if (NewSlotCtrl.CheckTextureExist("pressStart"))
            (Respins.ShowAlertPressStartRespin, Respins.RespinPressStartHadShow) = (true, false);
        GameRunManager.Instance.AddAppearIcons(PrizeSymbol);
        return 0;
    }

    void SetTypeTipsObjShow(bool show)
    {
        playTypeTipsObj.SetActive(show);
        playTypeLianZiRightObj.SetActive(!show);
    }

    public override float StartResetExtendCallBackStart()
    {
        haveLong = false;
        Model.CleanUnPlayAnimGrid();
        bool isFeature = FreeSpins.HaveNextFreeSpin || Respins.CanRespin;
        SetTypeTipsObjShow(!isFeature);
        if (!isFeature)
            Model.CleanUnPlayAnimRewordIcon();
        return 0;
    }

    public override void OnePreStopCallBack(int colIndex)
    {
        if (Result is not { } result)
            return;
        if (result.expWildInfo?.colCovers.GetValueOrDefault(colIndex) is { } cells)
        {
            Cover(colIndex, cells[0].rowIndex, cells[^1].rowIndex);
            haveLong = true;
            for (int row = 0; row < slotView.GetColSpinReslut(colIndex).Count; row++)
                Model.AddUnPlayAnimGrid(new(colIndex, row));
        }
        else if (Stack([.. slotView.GetColSpinReslut(colIndex).Select(icon => icon.GetIconIndex() == Wild)]) is var (lowest, highest))
            Cover(colIndex, lowest, highest);
    }

    /// <summary>The rows of wilds that reach an end of their reel without a gap.</summary>
    static (int Lowest, int Highest)? Stack(bool[] isWild) => isWild switch
    {
        [true, true, true] => (0, 2),
        [true, true, false] => (0, 1),
        [true, false, false] => (0, 0),
        [false, true, true] => (1, 2),
        [false, false, true] => (2, 2),
        _ => null,
    };

    void Cover(int colIndex, int lowest, int highest) =>
        slotView.slotColumns[colIndex].SetLongIcon(TallAtlas, TallTexture, TallSprite, TallHeight, highest, lowest, true, -3);

    public override void OneStopCallBack(int colIndex)
    {
        Anticipate(colIndex);
        PlayIconAppear(colIndex);
    }

    public override float AllStopCallBackExtendStart()
    {
        NewSlotCtrl.StopOldWinSound();
        if (!haveLong)
            return 0;
        After(0.2f, () => slotView.slotColumns.ForEach(column =>
            column.TweenFullCover(0.6f, () => column.PlayLongAni(TallAtlas, TallTexture, TallSprite, TallHeight, -10), "MoveCoverClip")));
        return 2;
    }

    /// <summary>No spin begins before the player has made a choice that he had left; that leads on by itself.</summary>
    public override float HandlerInBridgeFlow_EventType_One() => Result is null && HasOpenChoice ? float.MaxValue : 0;

    public override float HandlerInBridgeFlow_EventType_Two() => Result?.Play<PlayType158Parse>() is { freespinTime: > 0, respinTime: > 0 } ? 2 : 0;

    public override float HandlerInBridgeFlow_EventType_Three()
    {
        if (FreeSpins.IsOuterFreespin)
            Send(EM_GAMEEVENT.FreespinChangBg, "MainBg");
        if (FreeSpins.IsOuterFreespin || Respins.IsEnterRespin)
            doublePayRoot.SetActive(false);
        if (Respins.IsOutterRespin && FreeSpins.HaveNextFreeSpin)
            doublePayRoot.SetActive(true);
        if (FreeSpins.IsEnterFreespin || Respins.IsEnterRespin)
            Model.AddUnPlayAnimRewordIcon(Wild);
        if (!FreeSpins.IsEnterFreespin)
            return 0;
        doublePayRoot.SetActive(true);
        Sound("vivodorid-5-allpaystimestwo");
        SetTypeTipsObjShow(false);
        return 1.5f;
    }
}
