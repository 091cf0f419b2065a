/*
 * Builds nodes from templates under a layer, then scales, moves or destroys them. The icon and
 * digit builders end in the private AddIcon, which relies on Make to create and place the node, so
 * a template that yields nothing gives null and not a half-built object. Tweens, timed sounds and
 * passing effects share Later, which hands the delayed step to TimerUtil. The cleanup methods
 * destroy nodes and also empty the caller's variable, list or map, so that no reference to a dead
 * node stays behind there.
 */
using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Reels;

namespace Game.Core;

/// <summary>Here: making, placing, moving and clearing away objects of the scene.</summary>
public static partial class FunctionUtil
{
    const string IconTemplate = "SlotFrameworkProject/NewCompoments/Icon";
    const string IconAniTemplate = "SlotFrameworkProject/Compoments/IconAniWrap";

    /// <summary>Every call gets a timer of its own: a lambda with something of its call is equal to no other.</summary>
    static void Later(float seconds, Action call) => TimerUtil.Instance.StartTimer(seconds, () => call());

    /// <param name="duration">Stops the sound after some seconds; -1 lets it play.</param>
    public static AudioSourceItem? PlaySound(string clipName, float duration = -1, bool isLoop = false, Clip? targetClip = null,
        bool needStopPreClip = true)
    {
        AudioSourceItem? source = Audio.PlaySound(clipName, isLoop, targetClip, needStopPreClip);
        // Zero counts like -1 and sets no timer. Stop is bound to the source returned here, so a
        // later change of the caller's variable does not redirect it.
        if (source != null && duration > 0)
            Later(duration, source.Stop);
        return source;
    }

    /// <summary>
    /// Clears the caller's variable as well, so the same source cannot be stopped a second time
    /// through it. A null variable is left as it is.
    /// </summary>
    public static void StopAndReleaseAudioSource(ref AudioSourceItem? audioSource)
    {
        audioSource?.Stop();
        audioSource = null;
    }

    /// <summary>An effect that goes by itself.</summary>
    public static Node? PlayEft(Template? eftPrefab, Node? layer, Vector3 position, Vector3 scale, float destroyTime = 1,
        bool autoDestroy = true, Action? destroyCallBack = null)
    {
        // With no effect made there is no timer either, so destroyCallBack is not called; a caller
        // that waits for it must look at the null result.
        if (Make(eftPrefab, layer, position, scale) is not { } effect)
            return null;
        // The callback hangs on the timer alone: with autoDestroy false it does not run, and
        // removing the effect falls to the caller.
        if (autoDestroy)
            Later(destroyTime, () =>
            {
                // The effect is destroyed before the callback runs, so the callback must not count
                // on using it.
                effect.Destroy();
                destroyCallBack?.Invoke();
            });
        return effect;
    }

    /// <summary>
    /// Gives null for a missing template and for one that creates nothing. Position is set after
    /// the node is created under the layer.
    /// </summary>
    static Node? Make(Template? template, Node? layer, Vector3 position, Vector3 scale)
    {
        if (template?.Create(layer) is not { } made)
            return null;
        made.Position = position;
        made.Scale = scale;
        return made;
    }

    /// <summary>An icon on the machine's own texture.</summary>
    public static Node? AddIcon(Template? iconPrefab, string atlasPrePath, string textureName, string spriteName, Vector3 pos, Vector3 scale,
        Node layer, int width = 257, int height = 252) =>
        AddIcon(iconPrefab, icon => icon.SetIcon(atlasPrePath, textureName, spriteName), pos, scale, layer, width, height, null);

    /// <summary>
    /// Unlike AddIcon, it finds the template by path and always sets a depth, 0 included.
    /// </summary>
    public static Node? AddIcon2(string atlasPrePath, string textureName, string spriteName, Vector3 pos, Vector3 scale, Node layer,
        int width = 257, int height = 252, int depth = 0, string iconPrefabPath = IconTemplate) =>
        AddIcon(Assets.Template(iconPrefabPath), icon => icon.SetIcon(atlasPrePath, textureName, spriteName), pos, scale, layer, width, height, depth);

    /// <summary>An icon on the atlas's own texture.</summary>
    public static Node? AddIcon3(string atlasPrePath, string spriteName, Vector3 pos, Vector3 scale, Node layer,
        int width = 257, int height = 252, int depth = 0, string iconPrefabPath = IconTemplate)
    {
        // Fill is only handed over here; it runs inside AddIcon once the new node has proved to
        // carry an Icon_Pre.
        return AddIcon(Assets.Template(iconPrefabPath), Fill, pos, scale, layer, width, height, depth);

        void Fill(Icon_Pre icon)
        {
            icon.UpdateAtalas(atlasPrePath);
            icon.UpateIcon(spriteName);
        }
    }

    /// <summary>
    /// The public variants differ in how they find the template and in fill, which gives the icon
    /// its picture. Everything else, including the cleanup on failure, happens here once.
    /// </summary>
    static Node? AddIcon(Template? template, Action<Icon_Pre> fill, Vector3 pos, Vector3 scale, Node layer, int width, int height, int? depth)
    {
        if (Make(template, layer, pos, scale) is not { } made)
            return null;
        if (made.Get<Icon_Pre>() is not { } icon)
        {
            // Without an Icon_Pre nothing could be shown, and returning null alone would leave a
            // node in the layer that the caller has no hold of.
            made.Destroy();
            return null;
        }
        fill(icon);
        // Comes after fill, so the caller's width and height have the last word over any size that
        // filling sets.
        icon.UpdateSpriteWH(width, height);
        // Null keeps the depth that the template brings; 0 is a real depth and is applied.
        if (depth is { } inFront)
            icon.SetDepth(inFront);
        return made;
    }

    /// <summary>A number in the digits of the machine's texture, centred on its place.</summary>
    public static Node AddSpriteNumber(long number, string atlasPrePath, string textureName, string spriteNamePre, Node layer, Vector3 scale,
        int charWidth = 257, int charHeight = 252, int depth = 0) =>
        AddCharacters(number.ToString(), number.ToString(), layer, scale, charWidth, (character, place, row) =>
            AddIcon2(atlasPrePath, textureName, spriteNamePre + character, place, Vector3.One, row, charWidth, charHeight, depth));

    /// <summary>
    /// The format changes the characters shown, not the name of the row, which keeps the plain
    /// number. Each character of the formatted text needs a sprite of its own, separators and a
    /// minus sign included: -5 asks for the prefix followed by "-" and then by "5". An empty format
    /// is the same as none.
    /// </summary>
    public static Node AddSpriteNumber2(long number, string atlasPrePath, string spriteNamePre, Node layer, Vector3 scale,
        int charWidth = 257, int charHeight = 252, int depth = 0, string numberFormat = "") =>
        AddCharacters(number.ToString(), number.ToString(numberFormat), layer, scale, charWidth, (character, place, row) =>
            AddIcon3(atlasPrePath, spriteNamePre + character, place, Vector3.One, row, charWidth, charHeight, depth));

    /// <summary>
    /// Takes ready-made text, so it may hold anything for which the atlas has a sprite named by
    /// prefix and character.
    /// </summary>
    public static Node AddSpriteNumber3(string numberStr, string atlasPrePath, string spriteNamePre, Node layer, Vector3 scale,
        int charWidth = 257, int charHeight = 252, int depth = 0) =>
        AddCharacters(numberStr, numberStr, layer, scale, charWidth, (character, place, row) =>
            AddIcon3(atlasPrePath, spriteNamePre + character, place, Vector3.One, row, charWidth, charHeight, depth));

    /// <summary>
    /// Places each character by the middle of its cell, so the row is centred on its own origin.
    /// With a width of 100, three characters stand at -100, 0 and 100, two at -50 and 50. An empty
    /// text gives an empty row, and a character whose icon cannot be made leaves its gap.
    /// </summary>
    static Node AddCharacters(string name, string text, Node layer, Vector3 scale, int width, Func<char, Vector3, Node, Node?> add)
    {
        // The scale sits on the row, not on the characters, so glyphs and the distances between
        // them grow together.
        var row = new Node("number" + name) { Scale = scale };
        row.SetParent(layer);
        for (int i = 0; i < text.Length; i++)
            add(text[i], new((i + 0.5f - text.Length / 2f) * width, 0, 0), row);
        return row;
    }

    /// <summary>
    /// A wrap without an "IconAni" child is still returned, only with nothing started on it; null
    /// means that the wrap itself could not be made.
    /// </summary>
    public static Node? AddIconFrameAni(string iconAtlasPrefab, string eftTextureName, Vector3 position, Vector3 scale, Node layer,
        int depth = 0, int frameRate = 16, bool isLoop = true, string iconAniWrapPrefabPath = IconAniTemplate)
    {
        if (Make(Assets.Template(iconAniWrapPrefabPath), layer, position, scale) is not { } wrap)
            return null;
        if (wrap.Find<IconAni>("IconAni") is { } animation)
        {
            animation.SetAnimation(frameRate, isLoop);
            animation.PlayIcon256EftAnim(eftTextureName, iconAtlasPrefab);
            animation.SetDepth(depth);
        }
        return wrap;
    }

    public static Node? AddLabel(string txtValue, Color color, Vector3 scale, Vector3 position, Node layer, string? labelPrefabPathParam = null)
    {
        // Null and the empty string both choose the style's own template.
        string path = string.IsNullOrEmpty(labelPrefabPathParam) ? Style.LabelPrefabPath : labelPrefabPathParam;
        if (Make(Assets.Template(path), layer, position, scale) is not { } made)
            return null;
        // The label may sit below the root of the template. The root is what is returned, so
        // moving or destroying it takes the whole object along.
        if (made.GetInChildren<Label>() is not { } label)
        {
            made.Destroy();
            return null;
        }
        label.Text = txtValue;
        label.Color = color;
        return made;
    }

    /// <summary>Scales an object by the tween that it carries.</summary>
    public static void ScaleObj(Node? target, Vector3 fromScale, Vector3 toScale, float duration, Action? callBack = null)
    {
        // When the target is gone or carries no tween, callBack is not called, so nothing vital
        // may depend on it alone.
        if (!target.Exists() || target.Get<TweenScale>() is not { } tween)
            return;
        (tween.From, tween.To) = (fromScale, toScale);
        Play(tween, duration, callBack);
    }

    /// <summary>Moves an object by the tween that it carries.</summary>
    public static void MoveObj(Node? target, Vector3 fromPos, Vector3 toPos, float duration, Action? callBack = null)
    {
        // Here too callBack is dropped when there is nothing to move.
        if (!target.Exists() || target.Get<TweenPosition>() is not { } tween)
            return;
        (tween.From, tween.To) = (fromPos, toPos);
        Play(tween, duration, callBack);
    }

    /// <summary>
    /// From and To must be set before this call, because it rewinds the tween and starts it at
    /// once.
    /// </summary>
    static void Play(Tween tween, float duration, Action? callBack)
    {
        // Switched off while its duration and start are changed, so that it does not run on
        // half-set values.
        tween.Enabled = false;
        tween.Duration = duration;
        tween.ResetToStart();
        tween.Enabled = true;
        tween.PlayForward();
        if (callBack == null)
            return;
        // The parent is read now and watched in place of the target, so the callback still comes
        // if the target alone is destroyed on the way.
        Node? scenery = tween.Node.Parent;
        Later(duration, () =>
        {
            if (scenery.Exists())       // else the player has left
                callBack();
        });
    }

    /// <summary>Flies one object onto another, both seen in the space of a layer.</summary>
    public static void MoveObj(Node? target, Node? toObj, float duration, Node layer, int zDepth = 0, string? startClipName = null,
        string? endClipName = null, Action? callBack = null)
    {
        // The tween is tested here as well, because the inner MoveObj would return silently after
        // the start sound had already played.
        if (!target.Exists() || !toObj.Exists() || target.Get<TweenPosition>() is null)
            return;
        PlaySpinSound(startClipName);
        // Both places are measured once, at the start: a goal that moves during the flight is not
        // followed. The callback and the end sound both wait for the timer in Play.
        MoveObj(target, Place(target), Place(toObj), duration, () =>
        {
            callBack?.Invoke();
            PlaySpinSound(endClipName);
        });

        // Both ends get the same Z, so the flight stays at one depth whatever the depths of the
        // two objects.
        Vector3 Place(Node node) => TransformGameObjPoint(node, layer) with { Z = zDepth };
    }

    /// <summary>
    /// A null or empty name means silence. The clip is asked not to stop the one before it.
    /// </summary>
    static void PlaySpinSound(string? clipName)
    {
        if (!string.IsNullOrEmpty(clipName))
            NewSlotCtrl.PlaySound(clipName, needStopPreClip: false);
    }

    public static Vector3 TransformPoint_L_To_G(Node targetObj) => targetObj.WorldPosition;

    public static Vector3 TransformPoint_G_To_L(Vector3 pos, Node targetLayer) => targetLayer.ToLocal(pos);

    public static Vector3 TransformSlotIconPoint(SlotIcon slotIcon, Node targetLayer) => targetLayer.ToLocal(slotIcon.GlobalPosition);

    /// <summary>
    /// Goes by way of world space, so the two nodes need no common parent.
    /// </summary>
    public static Vector3 TransformGameObjPoint(Node go, Node layer) => layer.ToLocal(go.WorldPosition);

    /// <summary>Fits an object that was laid out for a screen of 16:9.</summary>
    public static void ResolutionAdapter_H(Node go)
    {
        // Exactly 16:9 keeps 1 at any size, 1920 by 1080 included. Otherwise only the height
        // counts: 1024 by 768 gives 768 / 720 + 0.01, about 1.077.
        float scale = Screen_W_H_Ratio() == 16 / 9f ? 1 : World.Current.ScreenSize.Y / 720 + 0.01f;
        go.Scale = new(scale, scale, 1);
    }

    public static void ResolutionAdapter_H(Sprite target) => ResolutionAdapter_H(target.Node);

    /// <summary>
    /// Sets the caller's variable to null, so calling it again does nothing.
    /// </summary>
    public static void DestroyObj(ref Node? gameObj)
    {
        gameObj?.Destroy();
        gameObj = null;
    }

    /// <summary>
    /// The list itself stays and can be filled again.
    /// </summary>
    public static void DestroyLsObjs(List<Node> lsObjs)
    {
        lsObjs.ForEach(node => node.Destroy());
        lsObjs.Clear();
    }

    /// <summary>A key that is there keeps its object.</summary>
    public static void AddObjToDictionary(int key, Node value, ref Dictionary<int, Node>? objsMap) => objsMap?.TryAdd(key, value);

    /// <summary>
    /// Takes the entry out and destroys its node in one step; an unknown key or a null map changes
    /// nothing.
    /// </summary>
    public static void RemoveObjFromDictionary(int key, ref Dictionary<int, Node>? objsMap)
    {
        if (objsMap != null && objsMap.Remove(key, out Node? node))
            node.Destroy();
    }

    /// <summary>
    /// With release the caller's map becomes null, and AddObjToDictionary silently adds nothing to
    /// a null map. Pass false to go on filling the same one.
    /// </summary>
    public static void DestroyDictionaryValueObj(ref Dictionary<int, Node>? objsMap, bool release = true)
    {
        if (objsMap is null)
            return;
        foreach (Node node in objsMap.Values)
            node.Destroy();
        objsMap.Clear();
        if (release)
            objsMap = null;
    }

    /// <summary>Gives an atlas, and all that shows it, another picture.</summary>
    public static void SetMaterialTexture(Atlas material, string resourcesTexturePath)
    {
        // A path without a texture leaves the present picture in place.
        if (Assets.Texture(resourcesTexturePath) is { } texture)
            material.Texture = texture;
    }

    public static void SetMaterialTexture(Atlas material, Texture texture) => material.Texture = texture;
}
