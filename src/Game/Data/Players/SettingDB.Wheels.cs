/*
 * Reads four parts of the server's replies into fields and machine state: two wheel offers, the
 * spin mission and the announced symbols. Each callback opens the reply itself and writes only the
 * state of its own part. They differ in what a failed reply does: SpinTurntable2 drops its offer,
 * while the others keep what they have. A reply that opens but lacks the part resets it in all
 * four. SpinMission alone sends an event; the other fields wait to be read.
 */
using System.Xml;

namespace Game.Data.Players;

/// <summary>Offers that a spin brings: the lucky wheel, the win-multiplier wheel and the spin mission.</summary>
public partial class SettingDB
{
    /// <summary>Lucky wheel: 1 opens it in the event scene, 0 as a popup in the machine.</summary>
    public int SpinTurntable2_ShowType = 1;

    /// <summary>The occasion of the offered wheel, and "0" while no wheel is offered.</summary>
    public string SpinTurntable2_Type = "0", SpinTurntable2_Active = "0";

    /// <summary>
    /// Null until a reply brings them, and again once the offer is taken back.
    /// </summary>
    public string? SpinTurntable2_value, SpinTurntable2_pid, SpinTurntable2_price, SpinTurntable2_vippo;
    public string[]? SpinTurntable2_wheel;
    public List<PropDetail>? SpinTurntable2_propDetails;

    /// <summary>The win to multiply, "0" while none is pending.</summary>
    public string SpinTurntable_base = "0";

    public string[]? SpinTurntable_value, SpinTurntable_goldValue;
    public string? SpinTurntable_pid;
    /// <summary>
    /// ClearSpinTurntable repeats these starting values. Change both together, or an ended offer
    /// will look different from one that never came.
    /// </summary>
    public string SpinTurntable_price = "0", SpinTurntable_m = "1", SpinTurntable_collect = "0_0";
    public string SpinTurntable_maxCount = "0", SpinTurntable_buyCount = "0", SpinTurntable_spinCount = "0", SpinTurntable_goldSpinCount = "0";

    public int SpinMission_targetCount, SpinMission_spinCount;
    public long SpinMission_bonus, SpinMission_win, SpinMission_targetWin;
    public string SpinMission_canCollect = "false";

    /// <summary>The lucky wheel. Any reply without it, a failed one too, takes the offer back.</summary>
    public void SpinTurntable2(string xml, XmlDocument? tmpXmlDoc)
    {
        // The result is left unchecked on purpose of the clearing below: after a failure the root
        // has no lucky element, so the same branch handles both cases.
        Open(xml, tmpXmlDoc, out Reply root);
        Reply wheel = root["lucky"];
        if (!wheel.Exists)
        {
            SpinTurntable2_ShowType = 1;
            SpinTurntable2_Type = SpinTurntable2_Active = "0";
            SpinTurntable2_value = SpinTurntable2_pid = SpinTurntable2_price = SpinTurntable2_vippo = null;
            SpinTurntable2_wheel = null;
            SpinTurntable2_propDetails = null;
            return;
        }
        // "true" gives 1 and "false" gives 0, in any letter case. An absent attribute or other
        // text, such as "1", doesn't parse and leaves the earlier choice standing.
        if (bool.TryParse(wheel.Text("changeScene"), out bool inEventScene))
            SpinTurntable2_ShowType = inEventScene ? 1 : 0;
        SpinTurntable2_Type = wheel.Text("type", SpinTurntable2_Type);
        SpinTurntable2_Active = wheel.Text("pop", SpinTurntable2_Active);
        SpinTurntable2_price = wheel.Text("price", SpinTurntable2_price);
        SpinTurntable2_pid = wheel.Text("pid", SpinTurntable2_pid);
        SpinTurntable2_value = wheel.Text("value", SpinTurntable2_value);
        // Unlike its neighbours, this one doesn't fall back on the old value: without the
        // attribute the array becomes null, and the window below isn't announced. "5,10,20"
        // becomes three texts.
        SpinTurntable2_wheel = wheel.Text("wheel", null)?.Split(',');
        SpinTurntable2_vippo = wheel.Text("vippo", SpinTurntable2_vippo);
        if (SpinTurntable2_wheel != null)
            DB.Expect(Assets.Template("AllAlert/SpinTurntable2"));      // it opens as soon as the win has been shown
    }

    /// <summary>The win-multiplier wheel. An attribute that is absent keeps its value, the whole element absent ends the offer.</summary>
    public void SpinTurntable(string xml, XmlDocument? tmpXmlDoc)
    {
        // A failed reply says nothing about the offer, so a pending win stays available.
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply wheel = root["multiplier"];
        if (!wheel.Exists)
        {
            ClearSpinTurntable();
            return;
        }
        SpinTurntable_base = wheel.Text("base", SpinTurntable_base);
        // The null default lets an absent attribute skip Split and reach the old array, while
        // "2,3,5" replaces it with three texts. The goldValue line works the same way.
        SpinTurntable_value = wheel.Text("value", null)?.Split(',') ?? SpinTurntable_value;
        SpinTurntable_pid = wheel.Text("pid", SpinTurntable_pid);
        SpinTurntable_price = wheel.Text("price", SpinTurntable_price);
        SpinTurntable_m = wheel.Text("m", SpinTurntable_m);
        SpinTurntable_collect = wheel.Text("collect", SpinTurntable_collect);
        SpinTurntable_maxCount = wheel.Text("maxCount", SpinTurntable_maxCount);
        SpinTurntable_buyCount = wheel.Text("buyCount", SpinTurntable_buyCount);
        SpinTurntable_spinCount = wheel.Text("spinCount", SpinTurntable_spinCount);
        SpinTurntable_goldValue = wheel.Text("goldValue", null)?.Split(',') ?? SpinTurntable_goldValue;
        SpinTurntable_goldSpinCount = wheel.Text("goldSpinCount", SpinTurntable_goldSpinCount);
    }

    /// <summary>
    /// Puts every field of the multiplier wheel back to its starting value. The "0" in
    /// SpinTurntable_base is what marks that no win is pending. It needs no reply, so it can also
    /// be called to end the offer from the client's side.
    /// </summary>
    public void ClearSpinTurntable()
    {
        SpinTurntable_base = SpinTurntable_price = "0";
        SpinTurntable_value = SpinTurntable_goldValue = null;
        SpinTurntable_pid = null;
        SpinTurntable_m = "1";
        SpinTurntable_collect = "0_0";
        SpinTurntable_maxCount = SpinTurntable_buyCount = SpinTurntable_spinCount = SpinTurntable_goldSpinCount = "0";
    }

    public void SpinMission(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        Reply target = root["target"];
        if (!target.Exists)
        {
            // The mission is over or absent: all its fields go back to their starting values
            // together, so no old count or bonus survives into the next mission. No event is sent
            // for this.
            SpinMission_targetCount = SpinMission_spinCount = 0;
            SpinMission_bonus = SpinMission_win = SpinMission_targetWin = 0;
            SpinMission_canCollect = "false";
            return;
        }
        // Each attribute falls back on the field's present value, so a reply may carry just what
        // changed: with only spinCount="7", the target and the bonus stay.
        SpinMission_targetCount = target.Int("targetCount", SpinMission_targetCount);
        SpinMission_spinCount = target.Int("spinCount", SpinMission_spinCount);
        SpinMission_bonus = target.Long("bonus", SpinMission_bonus);
        SpinMission_win = target.Long("win", SpinMission_win);
        SpinMission_targetWin = target.Long("targetWin", SpinMission_targetWin);
        SpinMission_canCollect = target.Text("canCollect", SpinMission_canCollect);
        // Comes after all the fields are set, so that listeners see one consistent mission.
        Send(EM_GAMEEVENT.HasCheckSpinMission);
    }

    /// <summary>Symbols that the current machine announces before it shows the wins.</summary>
    public void Prior_CallBack(string xml, XmlDocument? tmpXmlDoc)
    {
        if (!Open(xml, tmpXmlDoc, out Reply root))
            return;
        if (root["result"].Has("before"))
        {
            Machine.PriorAfterOnce = true;
            // A text such as "3|7" becomes a new list of two entries, in the order of the reply.
            // Without the attribute the list is emptied, so symbols of an earlier spin aren't
            // announced again.
            Machine.PriorList = [.. root["result"].Text("before").Split('|')];
        }
        else
            Machine.PriorList.Clear();
    }
}
