namespace Server.Commerce;

/// <summary>The pictures of offers, and where the game lays its buttons and words on them.</summary>
static class OfferArt
{
    public const string Module = "Offers";

    /// <summary>Width, height, x and y, from the middle of the picture.</summary>
    public const string Button = "287,85,0,-176", Cross = "54,54,418,233";

    public static string OfferPicture(this Request request, string name) => request.PictureOf(Module, name);

    /// <summary>A poster that sells nothing, with a button that leads somewhere.</summary>
    public static void AddReminder(this Request request, string element, string picture) =>
        request.Add(element, ("bg", request.OfferPicture(picture)), ("btn", request.OfferPicture("Go")), ("btnp", Button), ("closep", Cross));
}
