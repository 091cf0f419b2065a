/*
 * Sends invitations and requests to friends through SandboxFacebook and handles the answers. The
 * invitation texts are formatted with m_GameName, which OnStart fills, so inviting has to come
 * after it.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Game.Net.StandIns;

namespace Game.Net;

public partial class PhoneHelper
{
    public void F_FBInvitFriendDefault() => F_FBInvitFriend([]);

    /// <param name="ids">Nobody lets the player choose.</param>
    public void F_FBInvitFriend(List<string> ids) => SandboxFacebook.Request(Invitation(40009), Invitation(40010), ids, InvitFriend_Callback);

    string Invitation(int id) => string.Format(CultureInfo.InvariantCulture, Text(id), m_GameName);

    public void InvitFriend_Callback(string? error, string result)
    {
        if (error != null)
        {
            Log.Error("邀请好友出错：" + error);
            return;
        }
        JsonObject? answer = FBHelper.Parse(result);
        // Counts as an invitation only with both a "request" and a non-empty "to"; an answer that
        // lacks either raises InviteSuccessNotOk, while an error has returned above with just a
        // log line.
        if (answer?["request"] != null && answer["to"]?.ToString() is { Length: > 0 } invited)
            DB.m_FriendGiftDB.F_FBInviteFriend(invited);
        else
            Send(EM_GAMEEVENT.InviteSuccessNotOk);
    }

    public void Request_Send(string title, string message, string recipients)
    {
        // Tested before Split, because splitting an empty text gives one empty recipient, not
        // none; "12,34" gives two.
        if (recipients == "")
            Log.Info("玩家没有选择好友");
        else
            SandboxFacebook.Request("", message, recipients.Split(','), Send_CallBack);
    }

    public void Send_CallBack(string? error, string result) =>
        Log.Info(error != null ? "确认信息发送出错：" + error : "确认信息发送成功：" + result);

    public void F_FBSendGift() { }

    /// <summary>The game was opened through a link that carries a bonus.</summary>
    public void FacebookBonus_CallBack(string bonusId)
    {
        IfFacebookBonus = true;
        Send(EM_GAMEEVENT.FacebookBonusEvent, "-1");
        FacebookBonusBid = bonusId;
    }
}
