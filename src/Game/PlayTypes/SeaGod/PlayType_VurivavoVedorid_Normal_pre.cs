using System.Numerics;
using Game.Framework.Engine;
using Game.Framework.Engine.PlayData;
using Game.Framework.Reels;
using Game.Framework.Reels.Layouts;

namespace Game.PlayTypes.SeaGod;

/// <summary>The sea god strikes a chest until wilds fall out of it; wilds and scatters may carry a factor, and scatters a jackpot.</summary>
public class PlayType_VurivavoVedorid_Normal_pre : ShowPlayType
{
    const string Rest = "BAOXIANG", Struck = "BAOXIANG1", Opening = "BAOXIANG2";
    const float Raising = 1.5f, InFront = -50;

    public StateAnimation boxAnimator = null!;
    public Node Obj_box = null!, obj_eft_layer = null!;
    public Template prefab_Alert_wildStartFall = null!, prefab_Alert_wildFallTogether = null!, prefab_qipao = null!;
    public Template prefab_hitobj = null!, prefab_wild = null!, prefab_jiabei = null!, prefab_jiabei_mix = null!;
    public float hitDuration = 0.6f, startFallAlertDuration = 1.8f, bigPaopaoDuration = 4.3f, fallTogetherAlerttDuration = 1.8f, oneFallDuration = 0.9f;
    public Vector3 showDiamon_toPos = new(0, -0.4f, -10), showDiamon_toScale = new(0.95f);

    readonly List<Node> labelObjAry = [];

    /// <summary>The scatters of the spin that has won the free spins under way.</summary>
    PlayType174Parse? _playType174ParseFreespinTrigger;

    Vector3 BoxPlace => Obj_box.PlaceIn(obj_eft_layer, InFront);

    public override void Layout() => slotView.PanelMoveAndScale(showDiamon_toPos, showDiamon_toScale, twDuration, () => boxAnimator.Play(Rest));

    public override float InitExtendStart()
    {
        for (int column = 0; column < Model.ColCount; column++)
            Model.AddGridAnimTop(Model.TramsfornIconColIndex(Model.FindColIcons(column)[^1]));
        return 0;
    }

    public override float StartResetExtendCallBackStart()
    {
        Clear(labelObjAry);
        return 0;
    }

    public override void OnePreStopCallBack(int colIndex) => CheckAndAddScatterRateJackpot(Result?.Play<PlayType174Parse>(), colIndex);

    public override void ResetToFreespinPreViewCallBack()
    {
        for (int column = 0; column < Model.ColCount; column++)
            CheckAndAddScatterRateJackpot(_playType174ParseFreespinTrigger, column);
        _playType174ParseFreespinTrigger = null;
    }

    void CheckAndAddScatterRateJackpot(PlayType174Parse? scatters, int colIndex)
    {
        foreach ((int slot, SlotIcon icon) in slotView.Cells(colIndex))
            switch (scatters?.GetScatterInfoBySlotIndex(slot))
            {
                case [_, > 1 and var rate, var jackpot]:
                    AddLabel(prefab_jiabei_mix, icon.Node, new(0, -41.2f, InFront), 0.65f, rate, jackpot);
                    break;
                case [_, _, < 0 and var jackpot]:
                    AddLabel(prefab_jiabei, icon.Node, new(1.82f, -8.1f, InFront), 0.75f, 1, jackpot);
                    break;
                case [_, > 1 and var rate]:
                    AddLabel(prefab_jiabei, icon.Node, new(1.82f, -8.1f, InFront), 0.75f, rate, 0);
                    break;
            }
    }

    Node AddLabel(Template template, Node on, Vector3 place, float scale, int rate, int jackpot)
    {
        Node label = template.CreateAt(on, place);
        label.Scale = new(scale, scale, 1);
        label.Get<VurivavoVedorid_JIABEI_pre>()?.ShowRateAndJackpot(rate, jackpot);
        labelObjAry.Add(label);
        return label;
    }

    public override float AllStopCallBackExtendStart()
    {
        if (FreeSpins.IsEnterFreespin)
            _playType174ParseFreespinTrigger = Result?.Play<PlayType174Parse>();
        if (Result?.Play<PlayType173Parse>() is not { } gods)
            return 0;
        float seconds = 0;
        foreach (int slot in gods.seaGodPos)
            if (slotView.GetIconByIndex(slot) is { } god)
            {
                After(seconds, () => StartRoutine(HitBox(god, opens: gods.boxInfos != null && slot == gods.seaGodPos[^1])));
                seconds += Raising + hitDuration;
            }
        return gods.boxInfos is null ? seconds : PlayWildFall(gods.boxInfos, together: gods.viewType == 1, seconds + 0.7f);
    }

    IEnumerator<Wait> HitBox(SlotIcon god, bool opens)
    {
        float flight = 0.8f * hitDuration;
        god.PlayIconAni(AnimType.IconAnim, needHideIcon: Model.needHideWinIcon);
        yield return Wait.Seconds(Raising);
        god.HideIconAni();
        god.Show();
        Node shot = prefab_hitobj.CreateAt(obj_eft_layer, god.Node.PlaceIn(obj_eft_layer, InFront));
        shot.MoveTo(BoxPlace, flight, Ease.InQuad, () => shot.Burst(2.1f));
        NewSlotCtrl.PlaySound("ShotClip");
        yield return Wait.Seconds(hitDuration);
        boxAnimator.Play(opens ? Opening : Struck);
        NewSlotCtrl.PlaySound(opens ? "BoxOpenClip" : "HitBoxClip");
    }

    /// <summary>Plans the notices and the wilds from some seconds on; returns when all is over.</summary>
    float PlayWildFall(List<(int Slot, int Rate)> wilds, bool together, float seconds)
    {
        Announce(prefab_Alert_wildStartFall, "WillRainAlertClip", startFallAlertDuration);
        if (together)
        {
            Announce(prefab_qipao, "RainbowClip", bigPaopaoDuration);
            Announce(prefab_Alert_wildFallTogether, "WillAddAlertClip", fallTogetherAlerttDuration);
        }
        foreach ((int i, (int slot, int rate)) in wilds.Index())
            After(seconds + (together ? 0 : i * oneFallDuration), () => OneWildFillDown(slot, rate));
        seconds += oneFallDuration * (together ? 1 : wilds.Count);
        After(seconds, () => boxAnimator.Play(Rest));
        return seconds + 0.3f;

        void Announce(Template notice, string sound, float lasting)
        {
            After(seconds, () =>
            {
                notice.CreateOnScreen(-120.5f).Destroy(lasting);
                FunctionUtil.PlaySound(sound, lasting);
            });
            seconds += lasting;
        }
    }

    void OneWildFillDown(int slot, int rate)
    {
        Node wild = prefab_wild.CreateAt(obj_eft_layer, BoxPlace);
        Node? label = rate >= 2 ? AddLabel(prefab_jiabei, wild, new(0, 19, InFront), 0.75f, rate, 0) : null;
        wild.Scale = new(0.5f, 0.5f, 1);
        wild.ScaleTo(Vector3.One, oneFallDuration);
        NewSlotCtrl.PlaySound("WildFillDownClip");
        wild.MoveTo(slotView.CellPlace(slot, obj_eft_layer, InFront), oneFallDuration, Ease.InOutQuad, () =>
        {
            if (slotView.GetIconByIndex(slot) is { } icon)
            {
                label?.SetParent(icon.Node, keepPlace: true);
                icon.RefreshIcon($"{NewSlotConst.IconType_11_Wild}");
            }
            wild.Destroy();
        });
    }
}
