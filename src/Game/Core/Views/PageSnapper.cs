using System.Numerics;

namespace Game.Core.Views;

/// <summary>Keeps one page of a dragged, clipped list in the middle. It sits on the node whose children are the pages.</summary>
public abstract class PageSnapper : ViewBase
{
    public float springStrength = 8;

    protected ScrollPanel? mDrag { get; private set; }

    public Node? centeredObject { get; protected set; }

    protected int Count => Node.Children.Count;

    protected override void OnEnable()
    {
        if (FindPanel())
            Recenter();
    }

    bool FindPanel()
    {
        if (mDrag.Exists())
            return true;
        mDrag = Node.GetInParent<ScrollPanel>();
        if (mDrag is null)
        {
            Log.Warning($"{GetType().Name} requires {nameof(ScrollPanel)} on a parent object in order to work");
            Enabled = false;
            return false;
        }
        mDrag.Content = Node;
        mDrag.DragEnded += OnDragFinished;
        mDrag.Wheel = Roll;
        return true;
    }

    public void OnDragFinished()
    {
        if (Running)
            Recenter();
    }

    /// <summary>The wheel turns page by page.</summary>
    protected virtual void Roll(float notches) => CenterOn(Math.Clamp(NearestPage() - Math.Sign(notches), 0, Count - 1));

    /// <summary>Decides after a drag which page comes to the middle.</summary>
    public abstract void Recenter();

    /// <summary>The spring has brought a page to the middle.</summary>
    public abstract void OnFinished();

    protected virtual void CenterOn(int page)
    {
        if (page < 0 || page >= Count || !FindPanel())
            return;
        centeredObject = Node.Children[page];
        mDrag!.SpringToPage(page, springStrength, OnFinished);
    }

    /// <summary>How far right of the middle a page lies.</summary>
    protected float Shift(Node page)
    {
        Vector2 middle = mDrag!.ClipCenter;
        return page.WorldPosition.X - mDrag.Node.ToWorld(new(middle, 0)).X;
    }

    protected int NearestPage()
    {
        int nearest = -1;
        for (int i = 0; i < Count; i++)
            if (nearest < 0 || Math.Abs(Shift(Node.Children[i])) < Math.Abs(Shift(Node.Children[nearest])))
                nearest = i;
        return nearest;
    }
}
