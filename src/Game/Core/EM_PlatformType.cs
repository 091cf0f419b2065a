namespace Game.Core;

/// <summary>The store a build is made for.</summary>
public enum EM_PlatformType { Google = 1, Amazon = 2, IOS = 3 }
