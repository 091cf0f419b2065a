namespace Game.Framework.Reels.Layouts;

/// <summary>The view of a reel panel, as a machine's configuration names it.</summary>
public enum PlayTypeView
{
    PlayBaseView,
    PlayTypeBaseView,
    ColMoveView,
    ColMoveView2,
    ZoduRuzoView,
    RedevureRozaru2View,
    ZorerIravizView,
    RizozozEvovoView,
    ZadizirIrororView,
    Vodeder7772View,
    VuvaZizidView,
}
