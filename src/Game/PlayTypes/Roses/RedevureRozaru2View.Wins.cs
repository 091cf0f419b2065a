using Game.Classic.Console;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;

namespace Game.PlayTypes.Roses;

/// <summary>Here: what the respins win is counted in a label of their own. It takes the place of the console's, and goes on from there.</summary>
public partial class RedevureRozaru2View
{
    const float flyApearCost = 0.3f, flyAniCost = 0.9f, addValueCost = 0.9f;

    Winlabel_pre? _winLabel;

    /// <summary>The amount that the label has reached in these respins.</summary>
    long curRespinWinValue;

    GameConsole_pre? Console => World.Find<GameConsole_pre>("GameConsole");

    void InitWinLabel()
    {
        if (World.Find("Win") is not { } win)
            return;
        _winLabel = Templates.Create("SlotFrameworkProject/NewCompoments/WinLabel", win)?.Get<Winlabel_pre>();
        HideWinLabel();
    }

    void HideWinLabel()
    {
        _winLabel?.HideLabelEft();
        _winLabel?.Hide();
        Console?.WinNum.Enabled = true;
    }

    void ResetWinLabel()
    {
        HideWinLabel();
        curRespinWinValue = 0;
    }

    void PlayRespinWinTween(long newWin, float duration, bool showLabelEft)
    {
        Console?.WinNum.Enabled = false;
        long from = curRespinWinValue + (Console?.m_winNum ?? 0);
        _winLabel?.PlayNumChange(from, from + newWin, duration, showLabelEft);
        curRespinWinValue += newWin;
    }

    IEnumerable<Wait> CountJackpot(PlayType140Parse roses)
    {
        const float Seconds = 2.5f;
        if (!roses.WonJackpot)
            yield break;
        PlayRespinWinTween(roses.curJackpotValue, Seconds, showLabelEft: true);
        _winLabel?.PlaySound("LabelAddClip");
        yield return Wait.Seconds(Seconds);
    }

    public override void HandlerInBridgeFlow_EventType_Two() => StartRoutine(PerRoseSettlement());

    /// <summary>After the last respin the roses fly into the label, one by one; the last one brings it to the server's total.</summary>
    IEnumerator<Wait> PerRoseSettlement()
    {
        if (Respins.IsOutterRespin && _winLabel != null && FromTheTop() is [.., var last] slots)
        {
            _winLabel.ShowLabelEft();
            AudioSourceItem? music = PlaySound("RoseBetFlyBgClip", isLoop: true);
            foreach (int slot in slots)
            {
                Node flight = EffectView.Instance!.customEftPrefab[FlyEffect].CreateAt(Node, this.CellPlace(slot, Node, -200));
                flight.Destroy(flyApearCost + flyAniCost + 1);
                yield return Wait.Seconds(flyApearCost);
                flight.Find("huadonghua")?.MoveTo(_winLabel.Node.PlaceIn(flight, -140.7f), flyAniCost, Ease.InQuad);
                PlaySound("LobbyClick2", needStopPreClip: false);
                yield return Wait.Seconds(flyAniCost);
                PlayRespinWinTween(slot == last ? Respins.RespinTotal - curRespinWinValue : _roseMap[slot].Icon.LabelValue, addValueCost, showLabelEft: false);
                yield return Wait.Seconds(addValueCost);
            }
            music?.Stop();
        }
        HandlerInBridgeFlowEnd_EventType_Two(0);
    }
}
