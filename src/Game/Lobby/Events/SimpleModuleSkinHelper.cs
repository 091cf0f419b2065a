namespace Game.Lobby.Events;

/// <summary>The two looks of an event's module: puts the pictures of one on its atlases, and lets go of all of them with the module.</summary>
[Unused("each event looks after its own art: EventArt")]
public class SimpleModuleSkinHelper : Component
{
    public string moduleName = "";

    /// <summary>The look shown last: 1 or 2.</summary>
    public int curSkinIndex;

    /// <summary>Atlases whose pictures are found by name: "{0}" stands for the look's name.</summary>
    public List<Atlas> spriteMats = [];
    public List<string> spriteTextures = [], spriteSkin = [];

    /// <summary>Atlases with a picture for each look.</summary>
    public List<Atlas> alertMats = [];
    public List<Texture> alertSkinTexs1 = [], alertSkinTexs2 = [];

    public void SwitchSkin(int skinIndex)
    {
        curSkinIndex = skinIndex;
        ChangeAlertSkin(skinIndex);
        ChangeSpriteTxtureSkin(skinIndex);
    }

    /// <summary>The other look's pictures aren't needed any more.</summary>
    public void ChangeAlertSkin(int skinIndex)
    {
        if (skinIndex is not (1 or 2))
            return;
        (List<Texture> shown, List<Texture> other) = skinIndex == 1 ? (alertSkinTexs1, alertSkinTexs2) : (alertSkinTexs2, alertSkinTexs1);
        other.Clear();
        if (shown.Count != alertMats.Count)
            return;
        for (int i = 0; i < shown.Count; i++)
            FunctionUtil.SetMaterialTexture(alertMats[i], shown[i]);
    }

    public void ChangeSpriteTxtureSkin(int skinIndex)
    {
        if (spriteSkin.ElementAtOrDefault(skinIndex - 1) is not { Length: > 0 } skin)
            return;
        foreach ((Atlas atlas, string path) in spriteMats.Zip(spriteTextures))
            FunctionUtil.SetMaterialTexture(atlas, path.Replace("{0}", skin));
    }

    public void Release()
    {
        Log.Info($" -> {moduleName} Release");
        foreach (Atlas atlas in spriteMats.Concat(alertMats))
            atlas.Texture = null;
        alertSkinTexs1.Clear();
        alertSkinTexs2.Clear();
    }

    protected override void OnDestroy() => Log.Info($" -> {moduleName} Destroy");
}
