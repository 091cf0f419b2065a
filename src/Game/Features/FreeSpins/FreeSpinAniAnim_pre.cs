using System.Numerics;

namespace Game.Features.FreeSpins;

/// <summary>In free spins: a symbol that becomes wild, or a tall symbol that is alive.</summary>
public class FreeSpinAniAnim_pre : ViewBase
{
    const int Wild = 11, InFront = 5;

    public Sprite SpecAnimImg = null!;

    /// <summary>Where the frames lie in the machines' pictures: cells of 184, of 256 on older and on newer machines, and tall symbols.</summary>
    public Atlas? SpecAnimAtlas, SpecAnimAtlas256, SpecAnimAtlas256_5, LongIconAtlas;

    /// <summary>The signs of what the wild multiplies by.</summary>
    public Node? EffX2, EffX3, EffX5, EffX7;

    /// <summary>The part that is placed on the cell.</summary>
    public Node? Father;

    readonly AnimHandle m_anim = new();

    Atlas? Large => Slots.V_New256 == "0" ? SpecAnimAtlas256 : SpecAnimAtlas256_5;

    /// <param name="startIndex">Where the reel's tall symbol starts; below 0 when it has none.</param>
    public void F_Init(int pos, int column, int startIndex)
    {
        if (startIndex >= 0)
        {
            ShowTall(column, startIndex);
            return;
        }
        if (Slots.V_FreeSpinChangeWild != "")
            ShowChanged(pos);
        else
            MakeWild(pos);
        m_anim.AnimPlaySpeed = 7;
        bool overlap = Slots.V_SlotsIconNumLow.Count > 0 || Slots.V_SlotsIconNumHigh.Count > 0;
        Place(PlaceOf(pos) with { Z = overlap ? 4.8f - 0.001f * Slots.V_AddIconDList.GetValueOrDefault(pos) : InFront });
    }

    void ShowTall(int column, int start)
    {
        Load(Slots.V_LongIconFreeSpinAniName, LongIconAtlas);
        m_anim.AnimPlaySpeed = 10;
        float cells = (Slots.V_IconEachRow[column] % 2 - 1) * 0.5f + start - 1;
        Vector3 first = PlaceOf(Slots.V_AddIconEachRow[column]);
        Place(new(first.X, first.Y + cells * Slots.V_RowPexW, InFront));
    }

    void ShowChanged(int pos)
    {
        if (Slots.V_MutilHigh != "" && Slots.V_MutliHighValue == Wild && Slots.V_FreeSpinSelectEffType is 0 or 1 or 3 or 4 or 6 or 7 or 9 or 18 or 19)
            (Slots.v_MutilWild switch { 2 => EffX2, 3 => EffX3, 5 => EffX5, 7 => EffX7, _ => null })?.SetActive(true);
        int symbol = Slots.F_GetIconIntByIndex(pos);
        Load(symbol is 8 or 9 ? $"icon_{symbol}_AnimEff" : "", Large);
    }

    void MakeWild(int pos)
    {
        Send(EM_GAMEEVENT.ChangeIconPicAlpha, pos.ToString(), Wild.ToString());
        Slots.F_SetIconIntByIndex(pos, Wild);
        if (Slots.V_New256 == "")
            Load("WildAnim", SpecAnimAtlas);
        else
            Load(Slots.V_FreeSpinIconName != "" ? "WildAnimFree" : "WildAnim", Large);
    }

    /// <summary>Without such a picture in the machine it shows the template's own.</summary>
    void Load(string picture, Atlas? layout) => m_anim.Load(SpecAnimImg, MachineFrames.InitWildAnimRes(picture, layout, optional: true) ?? SpecAnimImg.Atlas);

    void Place(Vector3 place) => (Father ?? SpecAnimImg.Node).Position = place;

    static Vector3 PlaceOf(int cell) => DB.m_RewardConfig.F_GetPosByIconIndex(cell);

    protected override void OnStart()
    {
        SpecAnimImg.Enabled = true;
        m_anim.F_StartPlayAnim(true, true, null, "");
    }

    protected override void OnFrame() => m_anim.F_Update();
}
