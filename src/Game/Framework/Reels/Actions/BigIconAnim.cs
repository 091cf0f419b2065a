/*
 * Puts one huge symbol with its amount over neighbouring columns, and silences the music of a
 * ColMoveBaseView while it shows. ActionGroup starts it with PlayBigIconAni and ends it with
 * DoDestroy, which turns the music up again.
 */
using Game.Framework.Engine;

namespace Game.Framework.Reels.Actions;

/// <summary>One huge symbol over several columns, with what it wins.</summary>
public class BigIconAnim : ActionBase
{
    const int Smallest = 7, Largest = 9, LeastColumns = 3, Kinds = 3;

    Node? _bigIconAniObj;

    /// <summary>Null when the machine has been left.</summary>
    static ColMoveBaseView? MovingView => NewSlotCtrl.Instance.OrNull()?.newSlotView as ColMoveBaseView;

    /// <param name="colMin">The first column that it covers.</param>
    public void PlayBigIconAni(int iconIndex, int colCount, int colMin, int colMax, long reword)
    {
        if (iconIndex is < Smallest or > Largest || EffectView.Instance.OrNull() is not { } effects)
            return;
        // The prefabs lie in groups of three for each symbol, for 3, 4 and 5 columns: symbol 8
        // over 4 columns gives (8 - 7) * 3 + 4 - 3 = 4. The column count isn't checked here, and
        // another one would pick a neighbour's prefab; ActionGroup lets only 3 to 5 through.
        int kind = (iconIndex - Smallest) * Kinds + colCount - LeastColumns;
        Hide();
        if (effects.customEftPrefab.ElementAtOrDefault(kind)?.Create(slotView.columnsParent) is not { } made)
            return;
        _bigIconAniObj = made;
        made.Scale = new(1.01f, 1.01f, 1);
        made.SetParent(effects.iconEftsLayer, keepPlace: true);
        // Halfway between the outer columns: at -200 and 200 it stands at 0.
        made.Position = new((slotView.slotColumns[colMin].Node.X + slotView.slotColumns[colMax].Node.X) / 2, 22, -30);
        if (made.Find<Label>("tubiao_donghua/shuzi/shuzi") is { } label)
            label.Text = "$" + FunctionUtil.MomeyConvert2(reword);
        NewSlotCtrl.PlaySound("BigIconAppearClip");
        MovingView?.StopBgSound();
    }

    public void Hide() => FunctionUtil.DestroyObj(ref _bigIconAniObj);

    public override void DoDestroy()
    {
        Hide();
        MovingView?.PlayBgSound();
    }
}
