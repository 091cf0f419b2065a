using System.Numerics;
using Game.Framework.Engine;

namespace Game.PlayTypes.Chilies;

/// <summary>A chili with coins or a jackpot, which climbs cell by cell.</summary>
public class ChiliFlyIcon_pre : ViewBase
{
    const float Step = 136;

    /// <summary>Fire around a chili that pays.</summary>
    public Node huo = null!;

    public Node sprite = null!;
    public Label label = null!;
    public TweenPosition IconTP = null!;
    public TweenScale LabelTP = null!;

    /// <summary>The cell that it was last moved to.</summary>
    public int nowPos;

    /// <summary>"0" for coins, "-1" to "-4" for a jackpot.</summary>
    public string type = "0";

    public long bonus;

    public bool isJackpot => type is "-1" or "-2" or "-3" or "-4";

    public void InitFlyIcon(string kind, long coins)
    {
        (type, bonus) = (kind, coins);
        NewSlotCtrl.PlaySound("ChiliCreatClip");
        label.Text = kind switch
        {
            "0" => FunctionUtil.ChangeKM(coins),
            "-1" => "MINI",
            "-2" => "MINOR",
            "-3" => "MAJOR",
            "-4" => "GRAND",
            _ => label.Text,
        };
    }

    /// <summary>Rises into a cell.</summary>
    public void moveIcon(Vector3 place, int pos)
    {
        NewSlotCtrl.PlaySound("ChiliMoveClip");
        nowPos = pos;
        place.Z = 0;
        Rise(place - new Vector3(0, Step, 0), place);
    }

    public void Rise(Vector3 from, Vector3 to)
    {
        (IconTP.From, IconTP.To) = (from, to);
        IconTP.ResetToStart();
        IconTP.PlayForward();
    }

    public void PlayBonusEff()
    {
        NewSlotCtrl.PlaySound(isJackpot ? "ChiliJackpotClip" : "ChiliCoinsClip");
        huo.SetActive(true);
        ShowLabel(40, true);
    }

    public void StopEff()
    {
        huo.SetActive(false);
        sprite.SetActive(true);
        ShowLabel(40, false);
    }

    /// <summary>A wild takes its place; only the amount of one that pays stays.</summary>
    public void PlayChangeWildEff()
    {
        if (!huo.ActiveSelf)
            label.Node.SetActive(false);
        sprite.SetActive(false);
        label.Node.Position = new(0, 70, 0);
    }

    void ShowLabel(float height, bool swells)
    {
        label.Node.SetActive(true);
        label.Node.Position = new(0, height, 0);
        LabelTP.ResetToStart();
        LabelTP.Enabled = swells;
    }
}
