namespace Game.Classic.FeatureBars;

/// <summary>A row of equal marks around its object, each with a child "On" that shows while it is lit.</summary>
public class MarkRow : Component
{
    public Template Mark = null!;
    public int Count;

    /// <summary>The way from one mark to the next, and how far the middle of the row is raised.</summary>
    public float Step, Arch;

    /// <summary>Writes 1, 2, 3... on the marks' labels.</summary>
    public bool Numbered;

    List<Node>? m_marks;

    public Node this[int index] => Marks[index];

    List<Node> Marks => m_marks ??= [.. Enumerable.Range(0, Count).Select(Build)];

    protected override void OnCreate() => _ = Marks;

    Node Build(int index)
    {
        Node mark = Mark.Create(Node);
        mark.Position = new((index - (Count - 1) / 2f) * Step, Arch * MathF.Sin(MathF.PI * index / Count), 0);
        if (Numbered)
            mark.GetInChildren<Label>()!.Text = $"{index + 1}";
        return mark;
    }

    Node? Light(int index) => Marks.ElementAtOrDefault(index)?.Find("On");

    public bool IsLit(int index) => Light(index) is { ActiveSelf: true };

    /// <summary>A mark that isn't there stays dark.</summary>
    public void Show(int index, bool isLit = true) => Light(index)?.SetActive(isLit);

    /// <summary>Lights so many from the left, and no others.</summary>
    public void LightFirst(int count)
    {
        for (int i = 0; i < Count; i++)
            Show(i, i < count);
    }
}
