namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Boxes open one by one on their cells, and stay until the next spin. The chain pays a jackpot that one of them holds.</summary>
public class DoVov2Lock_pre : FeatureBar
{
    public Template DoVovBaoXiang = null!;

    /// <summary>Seconds from box to box, and how many of them have passed before the very first.</summary>
    public float PlayTime = 3, PlayTimeGo = 1;

    readonly List<Node> DoVovIcon = [];

    protected override void Init()
    {
        On(EM_GAMEEVENT.HasDoVovIconPos, () => StartRoutine(OpenBoxes()));
        On(EM_GAMEEVENT.StartSpin, () => Clear(DoVovIcon));
    }

    IEnumerator<Wait> OpenBoxes()
    {
        foreach ((int cell, string value) in Slots.DoVovIconPos.ToArray())
        {
            yield return Wait.Seconds(PlayTime - PlayTimeGo);
            PlayTimeGo = 0;
            DoVovIcon.Add(PutOnCell(DoVovBaoXiang, cell));
            DoVovIcon[^1].Name = "CollectMoveIcon";
            DoVovIcon[^1].Get<DoVovBaoXiang_pre>()?.setJackpotLabel(value);
        }
        yield return Wait.Seconds(PlayTime + 1);
        DoVovIcon.ForEach(static box => box.Get<DoVovBaoXiang_pre>()?.DestroyAnim());
        Forget();
        End();
    }

    protected override void Forget() => Slots.DoVovIconPos.Clear();
}
