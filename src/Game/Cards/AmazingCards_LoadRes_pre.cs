namespace Game.Cards;

/// <summary>Gives a popup of the album its downloaded pictures, and plays its sounds by their numbers.</summary>
public class AmazingCards_LoadRes_pre : ViewBase
{
    /// <summary>Sprites that get a picture, and the name of each one's.</summary>
    public Sprite[] picMaterials = [];
    public List<string> picRes = [];

    /// <summary>Names of sounds in the season's package.</summary>
    public List<string> audioRes = [];

    readonly Dictionary<int, AudioSourceItem?> audioSourceDic = [];
    List<Clip?> audioClipLists = [];
    AmazingCards_LoadAB_pre m_loader = null!;

    protected override void OnCreate()
    {
        m_loader = AmazingCards_LoadAB_pre.Instance!;
        m_loader.Borrow();
        foreach ((Sprite sprite, string name) in picMaterials.Zip(picRes))
            sprite.Whole = AmazingCards_LoadAB_pre.LoosePictures.Contains(name)
                ? Files.F_LoadImgFromResFile(AmazingCards_LoadAB_pre.FileOf(name))
                : m_loader.GetObjFromResPack(name, true) as Texture;
        audioClipLists = [.. audioRes.Select(name => m_loader.GetObjFromResPack(name, true) as Clip)];
    }

    public void PlayAudioClip(int index, bool IsLoop = false)
    {
        if (audioClipLists.ElementAtOrDefault(index) is not { } clip)
            return;
        StopAudioClip(index);
        audioSourceDic[index] = Audio.F_PlayNewAudioClip(clip, IsLoop);
    }

    /// <summary>The popup closes with this sound, which goes on.</summary>
    public void LetRing(int index)
    {
        PlayAudioClip(index);
        audioSourceDic.Remove(index);
    }

    public void PlayMusic(int index)
    {
        PlayAudioClip(index, IsLoop: true);
        Audio.AsTune(audioSourceDic.GetValueOrDefault(index));
    }

    /// <summary>A player that has ended may have gone on to somebody else's clip.</summary>
    public void StopAudioClip(int index)
    {
        if (audioSourceDic.Remove(index, out AudioSourceItem? player) && player?.Clip == audioClipLists[index])
            player?.Stop();
    }

    protected override void OnDestroy()
    {
        foreach (int index in audioSourceDic.Keys.ToArray())
            StopAudioClip(index);
        foreach ((Sprite sprite, string name) in picMaterials.Zip(picRes))
            if (AmazingCards_LoadAB_pre.LoosePictures.Contains(name))
                sprite.Whole?.Destroy();
        m_loader.GiveBack();
    }
}
