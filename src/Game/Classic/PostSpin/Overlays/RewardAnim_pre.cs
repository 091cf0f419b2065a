using Game.Features;

namespace Game.Classic.PostSpin.Overlays;

/// <summary>A wild over a cell that is locked, changed or shot at. Its object is named "wildAnim_" and the cell.</summary>
public class RewardAnim_pre : FramePiece, EventHandler
{
    const int Rate = 8;
    const float ChangeTime = 1.5f, HiddenTime = 2;

    /// <summary>Its part in a win, the burst of a shot, the frame around a piece of the wolves' picture, and the light of the change.</summary>
    public Node wild_Tips = null!, Boom = null!, WolfKuang = null!, changeWild = null!;

    /// <summary>What some machines show before the wild.</summary>
    public List<Node> OnlyFristEff = [];

    string OnlyFristEffNum = "";
    bool m_ifBoom;

    int Cell => new Fields(Node.Name, '_', "overlay").Int(1);

    public void F_InitBoom() => m_ifBoom = true;

    public void F_InitFristEff(string number) => OnlyFristEffNum = number;

    public void SetWolfBg(int index)
    {
        if (MachineArt.Show(WildSpr, "WolfBg" + index))
            WildSpr.Size = new(184, 138);
        WildSpr.Node.Alpha = 0;
        WildSpr.Node.FadeTo(1, 0.5f);
        WolfKuang.SetActive(true);
        changeWild.SetActive(true);
    }

    protected override void OnStart()
    {
        Play("ChWildStart");
        RegisterEventHandle(EM_GAMEEVENT.StartPlayIconAnim, this);
        if (SlotsRewardMgr.HasWolves)
        {
            RegisterEventHandle(EM_GAMEEVENT.StartSpin, this);
            return;
        }
        Animate(Rate, 0, ChoosePicture(), "WildAnim");
        Boom.SetActive(m_ifBoom);
        WildSpr.Node.SetActive(OnlyFristEffNum != "2");
        if (Slots.V_ChangeWildConfig.CollectEffNum != "")
            ShowChange();
    }

    string ChoosePicture()
    {
        int symbol = Slots.F_GetIconIntByIndex(Cell);
        bool hasBar = World.Find("SpriteBarObj").Exists(), collects = Slots.V_ALLTopCollectName.Contains("CollectIconJackPot");
        return Slots.V_NewWildAnim != "" ? Slots.V_NewWildAnim
            : OnlyFristEffNum is "1" or "3" ? "icon_no_Anim"
            : Slots.CollectTitle == 12 && hasBar ? $"icon_{Slots.ChIconNum}_Anim"
            : (Slots.CollectTitle == 9 && hasBar || Machine.name == "DoruRizivAvuz") && symbol is >= 7 and <= 10 ? $"icon_{symbol}_AnimEff"
            : collects && symbol is 8 or 9 ? MachineFrames.NameOf(symbol)
            : MachineFrames.NameOf(Slots.V_ChangeWildConfig.CollectEffNum == "14" ? 9 : Wild);
    }

    /// <summary>After an effect of its own the wild stands still until it takes part in a win.</summary>
    void ShowChange()
    {
        m_PlayAnim = Show(OnlyFristEff, int.TryParse(OnlyFristEffNum, out int number) ? number - 1 : -1) is null;
        if (OnlyFristEffNum == "2")
        {
            Invoke(nameof(SetWildSprOn), HiddenTime);
            return;
        }
        changeWild.SetActive(true);
        changeWild.Destroy(ChangeTime);
    }

    public void SetWildSprOn()
    {
        OnlyFristEff[1].Destroy(0.2f);
        WildSpr.Node.SetActive(true);
    }

    public void HandleEventMsg(EM_GAMEEVENT EventId, string? Parameter1, string? Parameter2)
    {
        bool wins = EventId == EM_GAMEEVENT.StartPlayIconAnim && Slots.AllWinPos.Contains($"{Cell}");
        m_PlayAnim |= wins;
        wild_Tips.SetActive(wins && SlotsRewardMgr.HasWolves);
    }
}
