namespace Game.Classic.PostSpin.Shows;

/// <summary>Cheers a small win without holding up the game: the words outlive the popup. Only another popup waits until they have gone.</summary>
public class GameSmallWinGuLiYu_pre : AlertBase
{
    const float ReadingTime = 1.9f;

    /// <summary>The words of praise, for landscape and for portrait machines.</summary>
    public Template guliyu = null!, guliyu_s = null!;

    protected override void ShowAlert(string Parameter)
    {
        Popups.F_SetAlertBackAlpha(0);
        bool isUpright = FunctionUtil.IsVerticalVersion();
        Node words = (isUpright ? guliyu_s : guliyu).Create(World.Find("Camera"));
        (words.Scale, words.Position) = (new(isUpright ? 1.545f : 1), new(0, 212, -450));
        Popups.F_RestFor(ReadingTime);
        Invoke(nameof(OnClickClose), 0.5f);
    }

    public override void OnClickClose() => Close(EM_AlertRetVal.Cancel);
}
