namespace Game.Classic.Console;

/// <summary>Writes a text of the string table on its object's label.</summary>
public class Lable_pre : ViewBase
{
    /// <summary>Number of the text, -1 for none.</summary>
    public int LabStrId = -1;

    public string LabTest = "";

    Label? m_lab;

    protected override void OnStart()
    {
        m_lab = Node.Get<Label>();
        ShowText();
    }

    void ShowText()
    {
        if (LabStrId != -1)
        {
            if (DB.m_StringConfig is null)
                return;
            LabTest = Text(LabStrId);
        }
        m_lab?.Text = LabTest;
    }

    public void F_SetLabId(int StrId)
    {
        LabStrId = StrId;
        ShowText();
    }

    public void F_SetLabStr(string str)
    {
        (LabStrId, LabTest) = (-1, str);
        ShowText();
    }
}
