/*
 * Reads two groups of cells, each with its own multiplier, when a spin ends, and lays a badge on
 * each cell; the next spin's start clears both badges and data.
 */
namespace Game.Classic.FeatureBars.Prizes;

/// <summary>Puts a badge on each wild that has multiplied the win, until the next spin.</summary>
public class GloriousPlay_pre : FeatureBar
{
    public Template MultIcon = null!;

    readonly List<Node> m_badges = [];

    protected override void Init()
    {
        On(EM_GAMEEVENT.StartSpin, Forget);
        On(EM_GAMEEVENT.SpinEnd, () =>
        {
            // With the data dropped, both calls of Show below find null and do nothing.
            if (Slots.V_RewardStyle == EM_RewardStyle.noReward)
                Forget();
            Clear(m_badges);
            Show(Machine.AddMultWildPos, Machine.AddMultWildMult);
            Show(Machine.AddMultWildOtherPos, Machine.AddMultWildOtherMult);
        });
    }

    void Show(string[]? cells, string multiplier)
    {
        if (cells is null)
            return;
        // Cells 3, 3 and 7 with multiplier "2" get two badges, "X2" each.
        m_badges.AddRange(Numbers(cells).Distinct().Select(cell => Write(PutOnCell(MultIcon, cell), "X" + multiplier)));
        Play("AudioMultIcon");
    }

    protected override void Forget()
    {
        Clear(m_badges);
        Machine.AddMultWildPos = Machine.AddMultWildOtherPos = null;
        Machine.AddMultWildMult = Machine.AddMultWildOtherMult = "1";
    }
}
