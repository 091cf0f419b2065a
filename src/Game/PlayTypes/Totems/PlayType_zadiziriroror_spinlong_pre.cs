/*
 * Rewrites cells with the pieces of tall symbols before a column stops and, when all have stopped,
 * plays a sound if at least three result cells show animated pieces.
 */
using Game.Framework.Engine;
using Game.Framework.Reels;

namespace Game.PlayTypes.Totems;

/// <summary>Symbols that are several cells tall: the top of one stands for all its pieces.</summary>
public class PlayType_zadiziriroror_spinlong_pre : ShowPlayType
{
    const int FirstPiece = 25, LastPiece = 30;

    public override void OnePreStopCallBack(int colIndex)
    {
        SlotColumn column = slotView.slotColumns[colIndex];
        foreach (int symbol in Model.LongSymbols)
        {
            if (column.GetResultIcon().FindLast(icon => icon.GetIconIndex() == symbol) is not { } top)
                continue;
            int place = column.GetIconIndex(top);
            // The lowest piece number goes to the top's own index and the next ones to the indexes
            // before it, down to 0. With place 1, at most two pieces are written, at 1 and 0, and
            // the rest is cut off.
            foreach (int piece in Model.GetRamdomReplaceIcon(symbol)!.Order().Take(place + 1))
                column.GetIconByIndexMore(place--).RefreshIcon(piece.ToString());
        }
    }

    public override float AllStopCallBackExtendStart()
    {
        int pieces = Result?.GetAllRewordIcon.Count(cell => slotView.GetIconByIconColIndex(cell)?.GetIconIndex() is >= FirstPiece and <= LastPiece and var piece
            && NewSlotCtrl.CheckTextureExist($"icon_{piece}_Anim")) ?? 0;
        if (pieces > 2)
        {
            Sound("RandScatter");
            Send(EM_GAMEEVENT.StopWinSound);
        }
        return 0;
    }
}
