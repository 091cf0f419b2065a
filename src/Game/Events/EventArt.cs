using Game.Resources;

namespace Game.Events;

/// <summary>Keeps a view of an event hidden until its module is open, and gives the view's sprites the pictures of their names.</summary>
public class EventArt : ModuleTextureHelper
{
    /// <summary>Seconds for which a module that is on its way is waited for.</summary>
    const float Patience = 15, Looking = 0.2f;

    public Node root = null!;
    public Sprite[] pictures = [];

    /// <summary>Shows in place of <see cref="root"/> while the module isn't here.</summary>
    public Node? unReadyState;

    bool m_isLoading;

    public bool IsReady { get; private set; }

    public void Load(string module, Action? ready = null, Action? failed = null)
    {
        if (module == moduleName && (IsReady || m_isLoading))
            return;
        (moduleName, IsReady, m_isLoading) = (module, false, true);
        picMaterials = [.. pictures.Select(picture => new Atlas(picture.Node.Name, [], 1, null))];
        root.SetActive(false);
        LoadModuleRes(state =>
        {
            if (state == 1)
                Show(ready);
            else
                StartRoutine(TryAgain(ready, failed));
        });
    }

    /// <summary>The first try has begun to fetch what is missing.</summary>
    IEnumerator<Wait> TryAgain(Action? ready, Action? failed)
    {
        unReadyState?.SetActive(true);
        ModulesResManager modules = ModulesResManager.Instance;
        bool IsComing(string module) => modules.BrisuDownloadDir.TryGetValue(module, out string? address) && !modules.CheckModuleResState(module, address);

        float waited = 0;
        do
            yield return Wait.Seconds(Looking);
        while ((waited += Looking) < Patience && dependencyAB.Append(moduleName).Any(IsComing));
        LoadModuleRes(state =>
        {
            m_isLoading = false;
            if (state == 1)
                Show(ready);
            else
                failed?.Invoke();
        });
    }

    void Show(Action? ready)
    {
        (IsReady, m_isLoading) = (true, false);
        foreach ((Sprite picture, Atlas loaded) in pictures.Zip(picMaterials))
            picture.Whole = loaded.Texture;
        unReadyState?.SetActive(false);
        root.SetActive(true);
        ready?.Invoke();
    }

    /// <summary>A sound of the module.</summary>
    public AudioSourceItem? Play(string sound, bool loop = false) => sound == "" ? null : Audio.PlayModuleResSound(sound, loop, this);
}
