namespace Game.Net;

/// <summary>Analytics and push messages. A desktop gets no pushes, so the token stays empty and nothing is registered.</summary>
public class FireBaseHelper : ViewBase
{
    /// <summary>Names this device to the push service: never logged.</summary>
    public string RegistrationToken = "";

    public void Init() => Log.Info(" -> 当前运行平台SDK服务未实现 ...");

    [Unused("phones only")]
    public void OnTokenReceived(object? sender, string token) => RegistrationToken = token;

    [Unused("phones only")]
    public void OnMessageReceived(object? sender, string from, string body) => Log.Info($"Received a new message from: {from}\n{body}");
}
