using Game.Framework.Engine.Views;

namespace Game.Framework.Engine;

/// <summary>Here: the reel panels of a machine. Most have one; some show others beside it or in its place.</summary>
public partial class NewSlotCtrl
{
    public const string MainSlot = "main";

    /// <summary>The parts of the main panel that are seen.</summary>
    public List<Node> contentObjs = [];

    /// <summary>The object in which further panels stand.</summary>
    public Node? slotParent;

    /// <summary>The panel being played.</summary>
    public NewSlotBaseView newSlotView = null!;

    /// <summary>Hears the machine's events.</summary>
    PlayTypeBaseView? _curPlayTypeBaseView;

    readonly Dictionary<string, NewSlotBaseView> _slotViewMap = [];
    readonly Dictionary<string, PlayTypeBaseView> _playTypeBaseViewMap = [];

    void SetView()
    {
        newSlotView = NewSlotBaseView.AddTo(Node, Model.playType);
        _slotViewMap[MainSlot] = newSlotView;
        if (newSlotView is PlayTypeBaseView host)
            _curPlayTypeBaseView = _playTypeBaseViewMap[MainSlot] = host;
        newSlotView.Init();
    }

    public NewSlotBaseView? GetSubSlot(string slotName) => _slotViewMap.GetValueOrDefault(slotName);

    public NewSlotBaseView? GetSlotView(string slotName) => GetSubSlot(slotName);

    /// <summary>Makes a further panel, unless it is there already; null when the machine has no such panel.</summary>
    public NewSlotBaseView? CreateSubSlot(string slotName)
    {
        if (!_slotViewMap.ContainsKey(slotName) && Model.GetSubSlotConfigByName(slotName) is { } config
            && NewSlotBaseView.CreateSubSlot(config, out PlayTypeBaseView? host) is { } view)
        {
            _slotViewMap[slotName] = view;
            if (host != null)
                _playTypeBaseViewMap[slotName] = host;
        }
        return GetSubSlot(slotName);
    }

    public NewSlotBaseView? CreateAndSwitchSubSlot(string slotName, bool hidePreMainView)
    {
        CreateSubSlot(slotName);
        return SwitchSlot(slotName, hidePreMainView);
    }

    /// <summary>Plays on another panel.</summary>
    /// <param name="autoChangePlayTypeBaseView">Its own play types hear the events from now on.</param>
    /// <param name="usePrePlayTypeBaseViewMap">It takes over the play types of the panel before it.</param>
    public NewSlotBaseView? SwitchSlot(string slotName, bool hidePreMainView, bool autoChangePlayTypeBaseView = true,
        bool usePrePlayTypeBaseViewMap = false)
    {
        if (GetSubSlot(slotName) is not { } view)
            return null;
        NewSlotBaseView before = newSlotView;
        if (hidePreMainView)
            SetShown(before, false);
        newSlotView = view;
        Model.SwitchSlotCfg(slotName);
        if (autoChangePlayTypeBaseView && _playTypeBaseViewMap.TryGetValue(slotName, out PlayTypeBaseView? host))
        {
            _curPlayTypeBaseView = host;
            host.UpdateSlotView(host);
        }
        view.Init();
        if (usePrePlayTypeBaseViewMap && before is PlayTypeBaseView from && view is PlayTypeBaseView to)
        {
            to.UpdatePlayTypes(from.GetPlayTypes());
            to.UpdatePlayMaps(from.GetPlayMaps());
            to.UpdateSlotView(to);
        }
        SetShown(view, true);
        return view;
    }

    void SetShown(NewSlotBaseView view, bool show)
    {
        if (view != _slotViewMap[MainSlot])
            view.OrNull()?.Node.SetActive(show);
        else if (show)
            Show();
        else
            Hide();
    }

    public void DestroySubSlot(string slotName)
    {
        _playTypeBaseViewMap.Remove(slotName);
        if (_slotViewMap.Remove(slotName, out NewSlotBaseView? view))
            view.OrNull()?.Node.Destroy();
    }

    public void CleanSubSlot()
    {
        foreach (string slotName in _slotViewMap.Keys.Where(name => name != MainSlot).ToArray())
            DestroySubSlot(slotName);
    }

    public void Show() => contentObjs.ForEach(part => part.OrNull()?.SetActive(true));

    public void Hide() => contentObjs.ForEach(part => part.OrNull()?.SetActive(false));
}
