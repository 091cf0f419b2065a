namespace Game.Features.FreeSpins;

/// <summary>On a label in a machine's show: how many free spins the round had.</summary>
public class FreeSpinEndPrefabNum2 : ViewBase
{
    protected override void OnCreate()
    {
        if (Node.Get<Label>() is { } label)
            label.Text = Slots.V_FreeSpinAll.ToString();
    }
}
