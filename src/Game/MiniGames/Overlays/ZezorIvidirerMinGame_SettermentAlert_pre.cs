using Game.Features;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;

namespace Game.MiniGames.Overlays;

/// <summary>What a game of treasure boxes has come to, for whoever shows it by itself; the win counts up when it closes.</summary>
public class ZezorIvidirerMinGame_SettermentAlert_pre : MachinePopup
{
    public Label endlb = null!;

    long m_win;

    protected override void ShowAlert(string Parameter)
    {
        PlayType152Parse? game = NewSlotModel.Instance.spinResult?.Play<PlayType152Parse>();
        m_win = (game?.totalWin ?? 0) * (game?.bet ?? 0);
        endlb.Text = $"{m_win:n0}";
    }

    public override void OnClickClose()
    {
        Send(EM_GAMEEVENT.StartAddGold, m_win.ToString(), "1");
        Close(EM_AlertRetVal.Cancel);
    }
}
