namespace Game.Resources;

/// <summary>Marks objects whose pictures are downloaded.</summary>
public class TaviDownloadHelper : ViewBase;
