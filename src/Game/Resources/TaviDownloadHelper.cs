namespace Game.Resources;

/// <summary>Marks objects whose pictures are downloaded.</summary>
[Unused("atlases come and go with their packages")]
public class TaviDownloadHelper : ViewBase;
