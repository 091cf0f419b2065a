namespace Game.Social.Gifts;

/// <summary>A gift in the inbox.</summary>
public class FriendInfo_pre : ViewBase, IPictured
{
    const int Colors = 5;

    public Head BagIcon = null!;

    /// <summary>Have a look for each colour, and for each kind of gift.</summary>
    public Node colorBG = null!, IconBG = null!;

    /// <summary>Collect, accept and decline.</summary>
    public TouchArea BoxA = null!, BoxB = null!, BoxC = null!;

    public Label BagSendName = null!, BagScre = null!, BagScre2 = null!, BagReceiveBtn = null!, BagAgreeBtn = null!, BagDisagreeBtn = null!;
    public Label Rate = null!, Value = null!;
    public Node BagSprite = null!, NotAgreeObj = null!, AgreeObj = null!, X2Obj = null!;

    BagDB.BagBonus? myBagInfo;
    GiftSystem_pre parentScr = null!;
    bool m_IsDownLoadBG;

    public void F_initBagInfo(int index, GiftSystem_pre parent)
    {
        (parentScr, myBagInfo) = (parent, Bag.F_GetRankByIndex(index));
        if (myBagInfo != null)
            ShowInfo(myBagInfo);
    }

    void ShowInfo(BagDB.BagBonus gift)
    {
        X2Obj.SetActive(gift.Rate != "");
        (Rate.Text, Value.Text, BagSendName.Text, BagScre.Text) = (gift.Rate, gift.Value, gift.SendName, gift.Msg);
        BagSprite.SetActive(gift.Msg2 != "");
        BagScre2.Text = gift.Msg2 == "" ? "" : $"{Number(gift.Msg2):n0}";
        if (IconBG.Find($"{gift.Valuetype}") != null)
            IconBG.ShowLook($"{gift.Valuetype}");
        colorBG.ShowLook($"color{World.Random.Next(Colors)}");
        (BagReceiveBtn.Text, BagAgreeBtn.Text, BagDisagreeBtn.Text) = (gift.Btn.ToUpperInvariant(), gift.Btn, gift.Btn2);
        var style = (EM_BonusStyle)gift.Type;
        NotAgreeObj.SetActive(Enum.IsDefined(style) && style != EM_BonusStyle.FriendRequest);
        AgreeObj.SetActive(style == EM_BonusStyle.FriendRequest);
    }

    public void F_StartGetIcon()
    {
        if (myBagInfo is null || m_IsDownLoadBG)
            return;
        m_IsDownLoadBG = true;
        BagIcon.Show(myBagInfo.FBId);
        if (myBagInfo.BagBG is { Length: > 0 } address)
            BagIcon.ShowFile(address, $"bag/{myBagInfo.Id}_Bag.png");
    }

    public void F_SetOffBagInfo() => BoxA.Enabled = BoxB.Enabled = BoxC.Enabled = false;

    public void OnClickCollect() => Answer(0);

    public void OnClickAgree() => Answer(0);

    public void OnClickDisagree() => Answer(1);

    void Answer(int answer)
    {
        parentScr.GetBouns(myBagInfo!.Id, answer);
        if (Node.Get<TweenPosition>() is not { } leave)
            return;
        (leave.Delay, leave.From, leave.To) = (0.2f, new(0, Node.Y, 0), new(1000, Node.Y, 0));
        leave.PlayForward();
    }
}
