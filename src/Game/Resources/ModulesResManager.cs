namespace Game.Resources;

/// <summary>The downloadable feature modules.</summary>
public partial class ModulesResManager : Singleton<ModulesResManager>
{
    public void Init() { }
}
