namespace Game.Classic.Console;

/// <summary>The machine's own pictures take the places of those that the scene was made with.</summary>
public partial class GameView
{
    /// <summary>Covers the screen behind the reels.</summary>
    public Sprite? Background;

    /// <summary>Scenery that stands before the background and moves against it.</summary>
    public Sprite? Near;

    // sprites of the atlases that machines with other symbols use: of 3-3-3 machines, "slots_2" and "slots3"
    public Sprite? BackGroundIcon, BackGroundIcon2, BackGroundIcon3;

    // atlases of animations, each in normal and large form: wilds that change, and those that do it again and again
    public Atlas? SpecChangeAtlas, SpecChangeAtlas256, ChangeingAtlas, ChangeingAtlas256;

    /// <summary>Animations of blocks of equal symbols.</summary>
    public Atlas? Round2x2Atlas, Round3x3Atlas;

    static Texture? Find(string name) => name == "" ? null : Files.F_GetTextureInResPack(Machine.name, name);

    void TakePictures()
    {
        if (Slots.V_SlotPanel == EM_SlotPanelType.ThreeThreeThree)
            Atlases.F_ChangeImageTexture(BackGroundIcon, Find("slotsIcon"));
        if (Slots.V_SlotIcon.Contains("1"))
            Atlases.F_ChangeImageTexture(BackGroundIcon3, Find("slots3"));
        else if (Slots.V_SlotIcon.Count > 0)
            Atlases.F_ChangeImageTexture(BackGroundIcon2, Find("slots_2"));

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
        if (Background != null)
            Background.Size = new(1290, 810);
        if (Near != null)
            Near.Whole = Find("near1");
    }
}
