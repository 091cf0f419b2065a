using Game.Lobby.Tiles;

namespace Game.Events.Trip;

/// <summary>The machine of a stage: its picture for the trip where there is one, else that of its tile in the lobby.</summary>
public class StagePicture : MachinePicture
{
    protected override bool PixelPerfect => false;

    public void Show(MissionDB.MissionInfo machine)
    {
        bool Has(string kind) => ShowBuiltIn(BuiltIn(machine.name, kind), $"{machine.name}_{kind}_trip", Atlas.WholePicture);

        if (!Has("6") && !Has("1"))
            ShowStored(Stored(machine.name, "6"), machine.IconUrl.Split('_')[0] + "_6.png");
    }
}
