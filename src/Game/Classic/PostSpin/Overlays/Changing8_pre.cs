namespace Game.Classic.PostSpin.Overlays;

/// <summary>Blasts on the charges that turn their neighbours wild: 19 is a small one, 20 a large one.</summary>
public class Changing8_pre : ReelPiece
{
    public Template BoomUI = null!, BigBoomUI = null!;

    protected override void OnStart()
    {
        Blast("19", BoomUI, "AudioBoom");
        Blast("20", BigBoomUI, "AudioBoomBig");
    }

    void Blast(string symbol, Template blast, string sound)
    {
        List<int> cells = [.. (Machine.MinersTNTPos ?? []).Select(charge => new Fields(charge, '_', "charge").Int(0))
            .Where(cell => Slots.F_GetIconByIndex(cell) == symbol)];
        if (cells.Count > 0)
            Play(sound);
        cells.ForEach(cell => Put(blast, "Boom_" + cell, PlaceOf(cell)));
    }
}
