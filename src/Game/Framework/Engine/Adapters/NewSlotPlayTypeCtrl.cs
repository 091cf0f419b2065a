using System.Numerics;

namespace Game.Framework.Engine.Adapters;

/// <summary>The root of a machine's reels on the configurable framework: makes them from the machine's template, and places them.</summary>
public class NewSlotPlayTypeCtrl : ReelPanelAdapter
{
    /// <summary>The picture behind the machine.</summary>
    public Node? BackgroundTrans;

    public static NewSlotPlayTypeCtrl? Instance { get; private set; }

    protected override bool IsFitter => false;

    /// <summary>Everything else in the scene finds the machine there when it starts.</summary>
    protected override void OnCreate()
    {
        Instance = this;
        if (Templates.Create("SlotFrameworkProject/SlotMain_" + Slots.SlotFrameworkPlay, Node) is { } machine)
            machine.Position = new(0, 30, -10);
        if (NewSlotCtrl.Instance.Exists())
            NewSlotCtrl.Instance.slotParent = Node;
    }

    protected override void OnStart()
    {
        NewSlotCtrl.Instance.OrNull()?.newSlotView.AddToStageCallBack();
        Slots.costNeedUseInfo();
        base.OnStart();
    }

    protected override void OnDestroy()
    {
        if (Instance == this)
            Instance = null;
    }

    protected override void Adapt()
    {
        if (FunctionUtil.IsVerticalVersion())
            AdapterVertical();
        else
            SetBgSize();
    }

    void SetBgSize()
    {
        float ratio = FunctionUtil.Screen_W_H_Ratio();
        if (BackgroundTrans.OrNull()?.Get<Sprite>() is { } background)
            background.Size = ratio > 1.8f ? new(1560, 1000) : new Vector2(1290, 810);      // squarer screens are covered by themselves
        float own = Slots.SlotFrameworkPlayScale;
        Node.Scale = new(own == -1 ? 0.9f : own);       // higher screens aren't wider: larger ones would lie under the plates at their sides
        Node.Position = new(0, Phone.ScenceType == "2" ? -40 : 5, 0);
    }
}
