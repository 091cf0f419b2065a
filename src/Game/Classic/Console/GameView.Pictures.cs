using Game.Features;

namespace Game.Classic.Console;

/// <summary>The machine's own pictures take the places of those that the scene was made with.</summary>
public partial class GameView
{
    /// <summary>Covers the screen behind the reels.</summary>
    public Sprite? Background;

    /// <summary>Scenery that stands before the background and moves against it.</summary>
    public Sprite? Near;

    /// <summary>A sprite of the atlas that 3-3-3 machines have their symbols from.</summary>
    public Sprite? BackGroundIcon;

    // atlases of animations, each in normal and large form: wilds that change, and those that do it again and again
    [Unused(ByName)]
    public Atlas? SpecChangeAtlas, SpecChangeAtlas256, ChangeingAtlas, ChangeingAtlas256;

    /// <summary>Animations of blocks of equal symbols.</summary>
    [Unused(ByName)]
    public Atlas? Round2x2Atlas, Round3x3Atlas;

    const string ByName = "what lies over the reels finds the machine's pictures by their names";

    static Texture? Find(string name) => name == "" ? null : Files.F_GetTextureInResPack(Machine.name, name);

    void TakePictures()
    {
        MachineArt.ExpectPictures();
        if (Slots.V_SlotPanel == EM_SlotPanelType.ThreeThreeThree)
            Atlases.F_ChangeImageTexture(BackGroundIcon, Find("slotsIcon"));
        if (Slots.F_IsExitsSlotsType((int)EM_SlotsGameStyle.WildChange))
        {
            SlotsMachineDB.ChangeWild wilds = Slots.V_ChangeWildConfig;
            bool isLarge = (Machine.name is "VarudodavoParty" or "VarudodavoParty2" ? wilds.VarudodavoSpc : Slots.V_New256) != "";
            Take(isLarge ? SpecChangeAtlas256 : SpecChangeAtlas, wilds.Play);
            Take(isLarge ? ChangeingAtlas256 : ChangeingAtlas, wilds.active);
        }
        if (Slots.F_IsExitsSlotsType((int)EM_SlotsGameStyle.combinedIcon))
        {
            Take(Round2x2Atlas, Slots.V_CombBlockInfo.Same2x2);
            Take(Round3x3Atlas, Slots.V_CombBlockInfo.Same3x3);
        }
    }

    static void Take(Atlas? atlas, string picture)
    {
        if (atlas != null && Find(picture) is { } texture)
            atlas.Texture = texture;
    }

    /// <summary>The background has taken the machine's picture by now, in that picture's own size.</summary>
    void ShowScenery()
    {
        Background?.Size = new(1290, 810);
        if (Near != null)
            Near.Whole = Find("near1");
    }
}
