using Game.Net.StandIns;

namespace Game.Net;

/// <summary>Starts analytics and push messages, and keeps the token by which this device is reached.</summary>
public class FireBaseHelper : ViewBase
{
    /// <summary>Names this device to the push service: never logged.</summary>
    public string RegistrationToken = "";

    public void Init()
    {
        Log.Info("FireBase初始化中");
        if (m_ControlMgr.PlatformType == EM_PlatformType.IOS)
            AddMessagingEventInit();
        else
            Init_Android();
    }

    void Init_Android()
    {
        Log.Info(" -> 检测安卓分析服务环境状态 ...");
        Analytics.Send("login");
        CloudMessages.Check(missing =>
        {
            Log.Info(" -> 检测结果 ： " + (missing == "" ? "ok" : "not ok"));
            if (missing == "")
                AddMessagingEventInit();
            else
                Log.Error("Push messages can't start, as the device lacks " + missing);
        });
    }

    void AddMessagingEventInit()
    {
        Log.Info(" -> 添加云消息事件监听 ...");
        CloudMessages.Listen(OnTokenReceived, OnMessageReceived);
        Log.Info("Push messages have started");
    }

    void OnTokenReceived(string token) => RegistrationToken = token;

    void OnMessageReceived(string from, string body) => Log.Info($"Received a new message from: {from}\n{body}");
}
