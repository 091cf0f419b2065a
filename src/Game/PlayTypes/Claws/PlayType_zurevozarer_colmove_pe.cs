using Game.Framework.Engine;

namespace Game.PlayTypes.Claws;

/// <summary>In free spins a reel of wilds walks to the left.</summary>
public class PlayType_zurevozarer_colmove_pe : PlayTypeBase
{
    readonly WalkingWildColumn m_column = new();

    public override float InitExtendStart()
    {
        m_column.Restore(slotView);
        return 0;
    }

    public override float StartResetExtendCallBackStart()
    {
        m_column.OnSpinStart(slotView);
        return 0;
    }

    public override float ShowResultPre() => Model.HaveResult ? m_column.OnResult(slotView) : 0;

    public override void DoDestroy()
    {
        base.DoDestroy();
        m_column.CleanMoveCol();
    }
}
