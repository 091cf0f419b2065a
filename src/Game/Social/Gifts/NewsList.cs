using Game.Commerce.Props;

namespace Game.Social.Gifts;

/// <summary>The server's news, each as tall as its text. Once it has shown, they count as read.</summary>
public class NewsList : ViewBase
{
    public Template InfoPre = null!;
    public Node ListRoot = null!;
    public ScrollPanel RootDraggable = null!;

    /// <summary>Where the first row begins, and how much fits without scrolling.</summary>
    public float m_StartY = 150, m_CanDragY = 450;

    protected override void OnStart()
    {
        float height = 0;
        for (int index = 0; index < Settings.V_NewInfoNum; index++)
        {
            var row = ListRoot.AddRow<InBoxListBox_pre>(InfoPre, "new_" + index);
            row.Node.Position = new(0, m_StartY - height, -1);
            row.F_InitInfo(index);
            height += row.V_BoxH;
        }
        RootDraggable.Dragging = height > m_CanDragY;
        RootDraggable.VerticalBar?.Node.SetActive(RootDraggable.Dragging);
        World.Settings.Set("InboxTips", Settings.FristIndexId);
        World.Settings.Save();
    }
}
