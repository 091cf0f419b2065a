using System.Text.Json.Nodes;

namespace Game.Net;

/// <summary>Addresses of pictures and readers of profiles.</summary>
public static class FaceBookHelper
{
    public static string GetPictureURL(string facebookID, int? width = null, int? height = null, string? type = null)
    {
        string query = (width is null ? "" : $"&width={width}") + (height is null ? "" : $"&height={height}") + (type is null ? "" : $"&type={type}");
        return $"/{facebookID}/picture" + (query == "" ? "" : "?g" + query);
    }

    public static Dictionary<string, string> DeserializeJSONProfile(string response) =>
        FBHelper.Parse(response)?["first_name"] is { } name ? new() { ["first_name"] = name.ToString() } : [];

    public static Dictionary<string, string> DeserializeJSONFriends(string response)
    {
        var friends = new Dictionary<string, string>();
        foreach (JsonNode? friend in FBHelper.Parse(response)?["friends"]?["data"] as JsonArray ?? [])
            if (friend?["id"]?.ToString() is { } id)
                friends[id] = friend["first_name"]?.ToString() ?? "";
        return friends;
    }
}
