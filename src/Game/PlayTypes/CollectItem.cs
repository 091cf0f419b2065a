using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;
using static Game.Framework.Engine.NewSlotConst;

namespace Game.PlayTypes;

/// <summary>A place in a panel of collected things. What it holds can fly there from a symbol, fall back onto the reels and become a symbol.</summary>
public abstract class CollectItem : Component
{
    /// <summary>The symbol that it becomes.</summary>
    public SlotIcon slotIcon = null!;

    /// <summary>Shows while it becomes that.</summary>
    public Node changeEft = null!;

    protected override void OnCreate()
    {
        HideChangeEft();
        slotIcon.Node.SetActive(false);
    }

    public void Show() => Node.SetActive(true);

    public virtual void Hide() => Node.SetActive(false);

    public void ShowIcon() => slotIcon.Node.SetActive(true);

    public void HideIcon()
    {
        slotIcon.Reset();
        slotIcon.Hide();
    }

    public void ChangeToIcon(string spName)
    {
        slotIcon.RefreshIcon(spName);
        ShowIcon();
    }

    public void PlayIconAni(int iconIndex)
    {
        AnimType kind = iconIndex switch
        {
            IconType_11_Wild => AnimType.WildAnim,
            IconType_12_Bonus => AnimType.BonusAnim,
            IconType_13_Scatter => AnimType.ScatterAnim,
            _ => AnimType.IconAnim,
        };
        slotIcon.PlayIconAni(kind, "", true, true, 0.1f);
        ShowIcon();
    }

    public void IconScaleFromTo(Vector3 fromScale, Vector3 toScale, float duration) => slotIcon.ScaleFromTo(fromScale, toScale, duration);

    public void ShowChangeEft()
    {
        NewSlotCtrl.PlaySound("MiniGameExplore", needStopPreClip: false);
        changeEft.SetActive(true);
    }

    public void HideChangeEft() => changeEft.SetActive(false);

    public void Reset(Vector3 globalPos, Vector3 scale) => (Node.Position, Node.Scale) = (Local(globalPos), scale);

    public void MoveTo(Vector3 toPos, float duration) => FunctionUtil.MoveObj(Node, Node.Position, Local(toPos), duration);

    public void ScaleTo(Vector3 toScale, float duration) => FunctionUtil.ScaleObj(Node, Node.Scale, toScale, duration);

    public void MoveAndScaleTo(Vector3 toPos, Vector3 toScale, float duration)
    {
        MoveTo(toPos, duration);
        ScaleTo(toScale, duration);
    }

    protected virtual Vector3 Local(Vector3 globalPos) => Node.Parent!.ToLocal(globalPos);
}
