namespace Game.Core.Effects;

/// <summary>Writes the text of its object's label letter by letter, with a rest after sentences and lines.</summary>
public class TypewriterEffect : ViewBase
{
    public int charsPerSecond = 40;

    Label m_label = null!;
    int mOffset;
    double mNextChar;

    protected override void OnStart()
    {
        m_label = Node.Get<Label>()!;
        m_label.Markup = false;
        m_label.Typed = 0;
        mNextChar = World.Now + Delay;
    }

    /// <summary>Seconds before the first letter.</summary>
    protected virtual float Delay => 0;

    protected override void OnFrame()
    {
        if (mOffset >= m_label.CharacterCount)
        {
            EndWrite();
            return;
        }
        if (World.Now < mNextChar)
            return;
        double letter = 1.0 / Math.Max(1, charsPerSecond);
        mNextChar = World.Now + (m_label.Text[mOffset] is '.' or '!' or '?' or '\n' ? letter * 4 : letter);
        m_label.Typed = ++mOffset;
    }

    /// <summary>Shows all of it.</summary>
    public void EndWrite()
    {
        m_label.Typed = -1;
        Remove();
    }
}
