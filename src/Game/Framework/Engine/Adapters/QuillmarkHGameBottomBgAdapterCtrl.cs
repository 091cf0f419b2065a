namespace Game.Framework.Engine.Adapters;

public class QuillmarkHGameBottomBgAdapterCtrl : BottomBarAdapter;
