namespace Game.Lobby;

/// <summary>A burst of coins that fly to the balance, which comes to the front meanwhile.</summary>
public class ScenceAddCoins_pre : ViewBase
{
    const float FlightTime = 4;

    public float goldObjNormalDepth = -100, goldObjAddingDepth = -700, coinsFlyDepth = -1000;

    public Template FlyCoin = null!;

    /// <summary>Used in place of <see cref="FlyCoin"/>: always, and in lobby variant 3.</summary>
    [Unused("the balance is at the same place everywhere")]
    public Template? FlyCoin2, FlyCoin3;

    /// <summary>Over event boards, where the balance stands elsewhere.</summary>
    [Unused("the balance is at the same place everywhere")]
    public Template? FlyCoinToBottomLeft, FlyCoinToTopLeft;

    public Clip? FlyCoinsAudioClip;
    public Node? GoldenObj;

    /// <summary>The balance comes in front of this popup, and of no later one.</summary>
    Node? m_payer;

    static Node? FrontPopup => Popups.OrNull()?.FrontPopup;

    protected override void OnFrame()
    {
        if (IsInvoking(nameof(ResetGolden)) && FrontPopup is { } popup && popup != m_payer)
            ResetGolden();
    }

    public void F_StartPlay()
    {
        if (FlyCoinsAudioClip != null)
            Audio.F_PlayNewAudioClip(FlyCoinsAudioClip);
        Template effect = Global.IsInOpenActivityScence ? FlyCoinToBottomLeft ?? FlyCoin
            : FlyCoin2 ?? (Phone.ScenceType == "3" ? FlyCoin3 : null) ?? FlyCoin;
        Node coins = effect.Create(World.Find("Camera"));
        coins.Name = "CoinsFlyEff";
        coins.Position = new(0, 0, coinsFlyDepth);
        coins.Destroy(FlightTime);

        GoldenObj = GoldenObj.OrNull() ?? World.Find("Golden");
        if (GoldenObj is null)
            return;
        GoldenObj.Z = goldObjAddingDepth;
        m_payer = FrontPopup;
        Invoke(nameof(ResetGolden), 6);
    }

    public void ResetGolden()
    {
        CancelInvoke(nameof(ResetGolden));
        if (GoldenObj.Exists())
            GoldenObj.Z = goldObjNormalDepth;
    }
}
