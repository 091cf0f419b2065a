using System.Xml;
using Game.Net;

namespace Game.Data.Machines;

/// <summary>
/// Who reads the reply to a spin beside the machine itself, as it refreshes much more. The groups are the same on every machine; the two
/// kinds of machines have the machine's own result at another place between them.
/// </summary>
static class SpinReaders
{
    /// <summary>These come first.</summary>
    public static RequestCallbackStringTable[] PlayerReaders =>
    [
        Global.ParseData,
        (xml, document) => Player.AmazingCard_CardBox_CallBack(xml, document, false),
        Vip.VipInfo_CallBack,
        Player.JWJ_CallBack,
        Settings.VuderEzar_CallBack,
        Player.QuestInfoAll_CallBack,
        Player.BadgeBonus_CallBack,
        Player.DailyTasksOpenLvl_CallBack,
        Settings.DailyTasks_CallBack,
        Settings.Interstitials_CallBack,
        Player.UserCollect_CallBack,
        Settings.SpinMission,
        Settings.SpinTurntable,
        Settings.SpinTurntable2,
        Player.Refresh_CallBack,
        Slots.DropBox_CallBack,
    ];

    /// <summary>These read the reply of a pick game, whose win counts for them.</summary>
    public static RequestCallbackStringTable[] GameReaders =>
        [Settings.VuderEzar_CallBack, IfNamed("target", Settings.SpinMission), Player.ExitInfo_CallBack];

    public static RequestCallbackStringTable[] OfferReaders =>
    [
        (xml, document) => Settings.RazizIveze_CallBack(xml, document, true),
        Settings.VezazevOdevi_CallBack,
        Settings.ThanksgivingData_CallBack,
        Boosters.PropInfo_CallBack,
        Shop.Refresh,
        IfNamed("first", Settings.FirstBuy_CallBack),
    ];

    /// <summary>These come after the machine's own result.</summary>
    public static RequestCallbackStringTable[] TournamentReaders =>
    [
        Race.Spin_RaceReward_CallBack,
        Settings.PreferentialInfo_CallBack2,
        Race.RaceInfo_CallBack3,
        Player.Video777_CallBack,
    ];

    /// <summary>For a reader that takes the absence of an element for an end, where not every server names it.</summary>
    static RequestCallbackStringTable IfNamed(string element, RequestCallbackStringTable reader) => (xml, document) =>
    {
        if (Reply.Open(xml, document, out Reply root) && root[element].Exists)
            reader(xml, document);
    };

    public static void HandOn(string xml, XmlDocument document, params ReadOnlySpan<RequestCallbackStringTable> readers)
    {
        foreach (RequestCallbackStringTable reader in readers)
            Try(() => reader(xml, document));
    }

    /// <summary>Whatever is wrong with one part of a reply, the others are read and the reels stop.</summary>
    public static void Try(Action read) => World.Guard(read, "A part of the spin's reply can't be read");
}
