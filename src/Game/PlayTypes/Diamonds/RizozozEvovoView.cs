using Game.Framework.Engine.Views;

namespace Game.PlayTypes.Diamonds;

/// <summary>The reels of the machine that collects diamonds.</summary>
public class RizozozEvovoView : PlayTypeBaseView;
