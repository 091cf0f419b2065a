namespace Game.MiniGames.Scenes;

/// <summary>Shows the start window that a data-driven game asks for.</summary>
public class MiniStartMgr : PickPiece
{
    public Template Pre_OnlyStartBtn = null!, Pre_ThreeSelectOne = null!;

    GameBaseStart_pre? m_window;

    protected override void OnStart() => m_window = Create<GameBaseStart_pre>(
        NewGame.StartType == EM_GameStartWin.ThreeSelectOne ? Pre_ThreeSelectOne : Pre_OnlyStartBtn,
        "StartWin", new(new PickTable(NewGame.StartData).Point("pos"), -1));

    /// <summary>The window makes itself ready.</summary>
    public void F_InitStart() { }

    public void StartWinClose() => m_window?.Node.Destroy();
}
