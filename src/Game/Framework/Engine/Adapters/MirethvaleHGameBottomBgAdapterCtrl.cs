/*
 * Adds nothing to BottomBarAdapter, which stretches the ground between two anchors.
 */
namespace Game.Framework.Engine.Adapters;

public class MirethvaleHGameBottomBgAdapterCtrl : BottomBarAdapter;
