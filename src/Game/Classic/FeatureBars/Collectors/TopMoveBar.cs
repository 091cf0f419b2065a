namespace Game.Classic.FeatureBars.Collectors;

/// <summary>
/// Above the reels, symbols move the player from reward to reward: coins and free spins in turn, a pick game at the end. The next spin
/// waits for the reward's popup. In free spins the bar makes room.
/// </summary>
public abstract class TopMoveBar : FeatureBar
{
    /// <summary>The marks of the rewards, lit when they are reached.</summary>
    public List<Node> SpriteCollects = [];

    /// <summary>Brings the bar in; backwards it takes it away.</summary>
    public TweenPosition MovePointAnim = null!;

    public Template CollectMoveIcon = null!;

    bool ifPlayAnim = true, moveTag;

    /// <summary>The size of the reels below the bar.</summary>
    protected abstract string Room { get; }

    /// <summary>The place to which the collected symbols fly.</summary>
    protected abstract Node Target { get; }

    /// <summary>Shows how far the player was when he came in.</summary>
    protected abstract void Restore();

    /// <summary>The symbols have arrived.</summary>
    protected abstract void Advance();

    protected override void Init()
    {
        On(EM_GAMEEVENT.CollectMoveIcon, Collect);
        On(EM_GAMEEVENT.CanSpin, CheckOpenBar);
        LightRewards(Machine.RewardTopCollectNum);
        Restore();
        MovePointAnim.JumpToEnd();
        CheckOpenBar();
        Slots.EndRewardTopCollect();
    }

    protected override void OnFrame() => Fade(MovePointAnim);

    public void LightRewards(int count)
    {
        foreach ((int step, Node mark) in SpriteCollects.Index())
            mark.SetActive(step < count);
    }

    void CheckOpenBar()
    {
        if (InFreeSpins != ifPlayAnim)
            return;
        ifPlayAnim = !InFreeSpins;
        MovePointAnim.Play(ifPlayAnim);
        Resize(ifPlayAnim ? Room : "max");
        Slots.UseBetOfBar(!ifPlayAnim);
    }

    void Collect()
    {
        Play("CollectStart");
        foreach (int cell in Numbers(Slots.TopCollectIconPos))
            FlyIn(CollectMoveIcon, "CollectMoveIcon", cell, PlaceOf(Target));
        Send(EM_GAMEEVENT.CollectSprite);
        moveTag = true;
    }

    /// <summary>Called by each symbol that arrives; the first one counts.</summary>
    public void EndWalletPoint()
    {
        if (!moveTag)
            return;
        moveTag = false;
        Advance();
    }

    protected void CreatReward()
    {
        int step = Slots.StartRewardTopCollectNum;
        if (step == 0)
            return;
        if (step < 0 || step > SpriteCollects.Count)
        {
            Slots.EndRewardTopCollect();     // no popup would lift the block
            Send(EM_GAMEEVENT.CanSpin);
            return;
        }
        LightRewards(step);
        if (step == SpriteCollects.Count)
            Popups.F_WaitForShowAlert(EM_AlertStyle.MoveBarMiniGame, 1, $"{step}", Node, nameof(PlaySoundEff));
        else
        {
            if (step % 2 == 1)
                Send(EM_GAMEEVENT.AddCoin, $"{Slots.RewardCoins}");
            Popups.F_WaitForShowAlert(EM_AlertStyle.MoveBarWinStep, 1, $"{step}");
        }
        PlaySoundEff();
    }

    public void PlaySoundEff() => Play("MoveBarWinEff");

    /// <summary>The pick game has begun, and with it a new way.</summary>
    public virtual void ResetGame() => LightRewards(0);
}
