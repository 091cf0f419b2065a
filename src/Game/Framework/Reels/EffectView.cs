using System.Numerics;

namespace Game.Framework.Reels;

/// <summary>All that is drawn over the reels: what winning symbols do, the lights of columns to be watched, and what flies.</summary>
public partial class EffectView : Component
{
    // templates

    /// <summary>The template of animations that stand alone.</summary>
    public Template? iconAniWrap;

    /// <summary>What the pools hand out: a moving border, a plain one, a highlighted copy and an animation of a symbol.</summary>
    public Template borderPrefab = null!, borderObjPrefab = null!, iconPrefab = null!, iconAniPrefab = null!;

    public Template? maskPrefab, cloneObjsPrefab;

    /// <summary>The light of a column, or frames of the machine in its place.</summary>
    public Template? colSpeedUpLightPrefab, colSpeedUpLightFrameAmiPrefab;

    /// <summary>Effects of the machine, which its play types find by their place.</summary>
    public Template[] customEftPrefab = [];

    // objects that are shown and hidden

    /// <summary>The lights of the columns.</summary>
    public Node?[] colActiveEfts = [];

    /// <summary>The effects of wins of up to 5 bets, of up to 10 and of more.</summary>
    public Node?[] rewordRateEfts = [];

    public bool colSpeedUpLightPrefab_UpdatePositionScale;
    public Vector3 colSpeedUpLightPrefab_update_scale = Vector3.One;
    public int colSpeedUpLightFrameRate = 8;
    public float y_position_colLight = -34.9f;

    /// <summary>The machine's border for winning symbols.</summary>
    public string border_Atlas = "", border_Texture = "";
    public int border_Rate = 13;

    /// <summary>The layer in which symbols fly.</summary>
    public Node iconEftsLayer = null!;

    public GameObjPool spriteAniPool = null!, spriteEftPool = null!, borderEftPool = null!, borderObjPool = null!;

    public static EffectView? Instance { get; private set; }

    protected override void OnCreate()
    {
        Instance = this;
        iconEftsLayer = Node.Find("Slot/Efts/EftLayer")!;
        Node? borders = Node.Find("Slot/Efts/BorderEftsPool");
        spriteAniPool = new(nameof(spriteAniPool), iconAniPrefab, iconEftsLayer);
        spriteEftPool = new(nameof(spriteEftPool), iconPrefab, iconEftsLayer);
        borderEftPool = new(nameof(borderEftPool), borderPrefab, borders);
        borderObjPool = new(nameof(borderObjPool), borderObjPrefab, borders);
    }

    protected override void OnDestroy()
    {
        foreach (GameObjPool pool in new[] { spriteAniPool, spriteEftPool, borderEftPool, borderObjPool })
            pool.PoolDestroy();
        if (Instance == this)
            Instance = null;
    }

    public void Reset()
    {
        HideActiveEft();
        HideRateEft();
        ClearColSpeedUpLight();
    }

    public void ShowActiveColEft(int colIndex) => colActiveEfts.ElementAtOrDefault(colIndex)?.SetActive(true);

    public void HideActiveEft() => Hide(colActiveEfts);

    public void ShowRewordRateEft(int rate)
    {
        if (rate is 5 or 10 or 15)
            rewordRateEfts.ElementAtOrDefault(rate / 5 - 1)?.SetActive(true);
    }

    public void HideRateEft() => Hide(rewordRateEfts);

    static void Hide(Node?[] effects)
    {
        foreach (Node? effect in effects)
            effect?.SetActive(false);
    }

    public void HideSlot(float duration) => ScaleSlot(Vector3.One, Vector3.Zero, duration);

    public void ShowSlot(float duration) => ScaleSlot(Vector3.Zero, Vector3.One, duration);

    void ScaleSlot(Vector3 from, Vector3 to, float duration) => FunctionUtil.ScaleObj(Node.Find("Slot"), from, to, duration);

    /// <summary>Fills the screen for a moment.</summary>
    public void PlayRespinCommonEft()
    {
        if (Templates.Create("_Prefabs/RespinCommonEft", null) is not { } effect)
            return;
        effect.Position = new(0, 0, -350);
        effect.Destroy(3);
    }
}
