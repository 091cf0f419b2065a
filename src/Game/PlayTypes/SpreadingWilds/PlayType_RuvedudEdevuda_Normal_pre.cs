using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes.SpreadingWilds;

/// <summary>Respins in which some columns stay and the others roll again.</summary>
public class PlayType_RuvedudEdevuda_Normal_pre : PlayTypeBase
{
    PlayType179Parse? _playType179Parse;

    /// <summary>The columns that wait were restored, and the spin that won them is long over.</summary>
    bool isFirstInit;

    public override void Layout()
    {
        if (Machine.new_Filed1 is not { Length: > 0 } saved)
            return;
        isFirstInit = true;
        var sections = new Fields(saved, '_', "new_Filed1"); // 1 respins, 3 columns that stay, 4 their symbols
        if (!sections.Has(1) || sections.Int(1) <= 0 || !sections.Has(3) || !sections.Has(4))
            return;
        HoldColumns(sections.Split(3).Ints());
        foreach (Fields cell in sections.Split(4).Each('-'))
            slotView.UpdateSlotIcon(cell.Int(0), cell[1]);
    }

    public override float ShowResultPre()
    {
        _playType179Parse = Result?.Play<PlayType179Parse>();
        return 0;
    }

    public override float HandlerInBridgeFlow_EventType_One()
    {
        if (isFirstInit)
        {
            isFirstInit = false;
            return 0;
        }
        if (_playType179Parse is not { respinTime: > 0, stopCols: { Count: > 0 } columns })
        {
            Model.ResetUnRollCols();
            return 0;
        }
        HoldColumns(columns);
        NewSlotCtrl.PlaySound("Retrigger");
        EffectView.Instance.OrNull()?.PlayRespinCommonEft();
        return 3.5f;
    }

    /// <param name="columns">Counted from 1.</param>
    static void HoldColumns(List<int> columns) => columns.ForEach(column => Model.AddUnRollCols(column - 1));
}
