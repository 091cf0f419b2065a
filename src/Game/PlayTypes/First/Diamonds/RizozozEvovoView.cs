using Game.Framework.Engine.Views;

namespace Game.PlayTypes.First.Diamonds;

/// <summary>The reels of the machine that collects diamonds.</summary>
public class RizozozEvovoView : PlayTypeBaseView;
