namespace Game.Cards;

/// <summary>Loads the card album's pictures.</summary>
public partial class AmazingCards_LoadAB_pre : ViewBase
{
    public static AmazingCards_LoadAB_pre? Instance;

    /// <summary>Counts the album's pictures as they become ready.</summary>
    public int ABLoaderFinish;

    /// <summary>Card packs in replies count only while this is true: before it they couldn't be shown.</summary>
    public bool IsResoureceReadyOk => ABLoaderFinish > 1;

    protected override void OnCreate() => Instance = this;
}
