using System.Numerics;
using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;
using Game.Framework.Reels.Results;

namespace Game.PlayTypes.Fish;

/// <summary>Here: the bear, and the fish that rain down because of it.</summary>
public abstract partial class FishCollect
{
    const float RainBegins = 1, RainLasts = 4;

    /// <summary>Dims the reels while fish fall.</summary>
    public Node mask = null!;

    public Template? fishRainEft;
    public int bearSpIndex = 9;

    /// <summary>Animated copies of the bear, by its cell.</summary>
    readonly Dictionary<GridLocation, Node> _bearAni = [];

    /// <summary>Seconds from one fish to the next, and after the last one.</summary>
    protected abstract (float interval, float rest) FallTimes { get; }

    public void SetMaskShow(bool show) => mask.SetActive(show);

    /// <summary>Lets the first bear on the last reel move; false without one.</summary>
    bool ShowBear()
    {
        List<SlotIcon> icons = slotView.GetColSpinReslut(Last);
        int row = icons.FindIndex(icon => icon.GetIconIndex() == bearSpIndex);
        if (row < 0 || icons[row].CloneIcon(null, EffectView.Instance.OrNull()?.iconEftsLayer, -20) is not { } copy)
            return row >= 0;
        copy.PlayIconAni(AnimType.IconAnim);
        _bearAni[new(Last, row)] = copy.Node;
        return true;
    }

    public void CleanBearAni()
    {
        foreach (Node bear in _bearAni.Values)
            bear.Destroy();
        _bearAni.Clear();
    }

    /// <summary>Each fish falls onto a cell; returns the seconds that takes.</summary>
    public float PlayFishFallDown()
    {
        if (Fish?.fallDownSlotIndexs is not { Count: > 0 } cells)
            return 0;
        (float interval, float rest) = FallTimes;
        int[] targets = [.. cells.Order()];
        if (isInFreespin)                       // the fish rain from the banner
            BringBannerBack(RainBegins / 2);
        After(RainBegins, () =>
        {
            Node? rain = fishRainEft?.Create(slotView.Node);
            rain?.Position = new(0, 0, -20);
            Sound("DiamondFallDownClip");
            After(RainLasts, () =>
            {
                rain?.Destroy();
                SetMaskShow(true);
                for (int i = 0; i < targets.Length && collectFishs.Count > 0; i++)
                {
                    (CollectItem_Fish_pre fish, int cell) = (collectFishs[0], targets[i]);
                    collectFishs.RemoveAt(0);
                    After(i * interval, () => Fall(fish, cell));
                }
            });
        });
        float seconds = RainBegins + RainLasts + targets.Length * interval + rest;
        After(seconds - 0.5f, EndFall);
        return seconds;
    }

    void Fall(CollectItem_Fish_pre fish, int cell)
    {
        if (slotView.GetIconByIndex(cell) is not { } icon)
            return;
        fish.MoveAndScaleTo(slotView.GetGridPosByIndex_Global_Discard(cell), fishBigScale, FlyTime);
        Sound("MiniGameFly");
        After(FlyTime, () =>
        {
            Sound("MiniGameFlyComplete");
            fish.HideFish();
            fish.ShowChangeEft();
            if (Land(cell) is { } symbol)
            {
                icon.RefreshIcon(symbol);
                fish.ChangeToIcon(symbol);
            }
            fish.IconScaleFromTo(Vector3.Zero, new(0.32f), 0.1f);
            fish.SetBgShow(false);
            After(1, fish.HideChangeEft);
        });
    }

    /// <summary>The symbol that a fish makes of a cell; null leaves it.</summary>
    protected abstract string? Land(int cell);

    void EndFall()
    {
        HideAllFishs();
        SetMaskShow(false);
        foreach ((GridLocation cell, Node bear) in _bearAni)
            if (Result?.CheckIconColIndexInRewordIcon(cell) == true)    // it shows its win itself
            {
                bear.Destroy();
                _bearAni.Remove(cell);
            }
        if (!isInFreespin)
            return;
        if (FreeSpins.IsOuterFreespin)
            isInFreespin = false;               // it may stay
        else
            SendBannerAway(0.5f);
    }
}
