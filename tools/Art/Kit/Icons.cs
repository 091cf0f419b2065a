using Art.Sheets;

namespace Art.Kit;

/// <summary>White signs in a dark outline, made for a box of 40 and drawn round the origin.</summary>
sealed class Icons : ISpriteSet
{
    static readonly Dictionary<string, string> s_paths = new()
    {
        ["close"] = "M-14.5 -9.5L-9.5 -14.5L0 -5L9.5 -14.5L14.5 -9.5L5 0L14.5 9.5L9.5 14.5L0 5L-9.5 14.5L-14.5 9.5L-5 0Z",
        ["check"] = "M-17 0L-10.5 -6.5L-4 0L11 -14.5L17 -8L-4 13.5Z",
        ["plus"] = "M-4.5 -17H4.5V-4.5H17V4.5H4.5V17H-4.5V4.5H-17V-4.5H-4.5Z",
        ["minus"] = "M-17 -4.5H17V4.5H-17Z",
        ["play"] = "M-11 -17L18 0L-11 17Z",
        ["pause"] = "M-13 -16H-3.5V16H-13ZM3.5 -16H13V16H3.5Z",
        ["stop"] = "M-14 -14H14V14H-14Z",
        ["fast"] = "M-19 -15L0 0L-19 15ZM0 -15L19 0L0 15Z",
        ["back"] = "M1 -18L-19 0L1 18V8H19V-8H1Z",
        ["next"] = "M-1 -18L19 0L-1 18V8H-19V-8H-1Z",
        ["up"] = "M-18 1L0 -19L18 1H8V19H-8V1Z",
        ["down"] = "M-18 -1L0 19L18 -1H8V-19H-8V-1Z",
        ["left"] = "M7 -18L13 -12L1 0L13 12L7 18L-11 0Z",
        ["right"] = "M-7 -18L-13 -12L-1 0L-13 12L-7 18L11 0Z",
        ["refresh"] = "M-17 0A17 17 0 0 1 12 -12L17 -17V-2H2L7 -7A10 10 0 0 0 -10 0ZM17 0A17 17 0 0 1 -12 12L-17 17V2H-2L-7 7A10 10 0 0 0 10 0Z",
        ["menu"] = "M-17 -16H17V-9.5H-17ZM-17 -3.25H17V3.25H-17ZM-17 9.5H17V16H-17Z",
        ["home"] = "M0 -19L20 -1H14V17H5V5H-5V17H-14V-1H-20Z",
        ["help"] = "M-12 -7C-12 -24 13 -23 12 -7C12 0 4 1 4 7H-5C-5 -3 3 -3 3 -8C3 -13 -4 -12 -4 -6ZM-5 10H4V18H-5Z",
        ["info"] = "M-5 -18H5V-9H-5ZM-8 -5H5V11H9V18H-8V11H-5V2H-8Z",
        ["alert"] = "M-5 -18H5L3.5 7H-3.5ZM-5 10.5H5V18.5H-5Z",
        ["gift"] = "M-17 -1H-2.5V17H-17ZM2.5 -1H17V17H2.5ZM-19 -10.5H-2.5V-3.5H-19ZM2.5 -10.5H19V-3.5H2.5ZM-1.5 -12.5C-5 -21 -15 -22 -14 -16.5C-13.5 -13.5 -7 -12.5 -1.5 -12.5ZM1.5 -12.5C5 -21 15 -22 14 -16.5C13.5 -13.5 7 -12.5 1.5 -12.5Z",
        ["sound"] = "M-19 -6.5H-11.5L-2 -15V15L-11.5 6.5H-19ZM8.03 -8.92A12 12 0 0 1 8.03 8.92L5.35 5.95A8 8 0 0 0 5.35 -5.95ZM13.38 -14.86A20 20 0 0 1 13.38 14.86L10.71 11.89A16 16 0 0 0 10.71 -11.89Z",
        ["mute"] = "M-19 -6.5H-11.5L-2 -15V15L-11.5 6.5H-19ZM3 -7L6 -10L11 -5L16 -10L19 -7L14 -2L19 3L16 6L11 1L6 6L3 3L8 -2Z",
        ["music"] = "M-8 -15L16 -19V9C16 20 0 18 4 9C5 6 9 5 11 6V-9L-3 -6V13C-3 24 -19 22 -15 13C-14 10 -10 9 -8 10Z",
        ["clock"] = "M0 -18A18 18 0 1 1 0 18A18 18 0 1 1 0 -18ZM0 -13A13 13 0 1 0 0 13A13 13 0 1 0 0 -13ZM-2 -9H2V-1L8 4L5.5 7L-2 1.5Z",
        ["flame"] = "M1 -21C3 -12 14 -8 14 5C14 14 7 20 0 20C-8 20 -14 14 -14 6C-14 0 -11 -4 -8 -8C-7 -4 -5 -3 -4 -3C-5 -10 -3 -17 1 -21Z",
        ["bolt"] = "M4 -21L-13 4H-2L-5 21L13 -5H2Z",
        ["star"] = "M0 -19L5.6 -7L19 -5.6L9 3.4L11.8 16.5L0 10L-11.8 16.5L-9 3.4L-19 -5.6L-5.6 -7Z",
        ["heart"] = "M0 17C-10 9 -19 2 -18 -7C-17 -17 -4 -18 0 -9C4 -18 17 -17 18 -7C19 2 10 9 0 17Z",
        ["crown"] = "M-19 8L-23 -11L-11 -2L0 -18L11 -2L23 -11L19 8ZM-18 11.5H18V17H-18Z",
        ["lock"] = "M-14 -2H-10V-8A10 10 0 0 1 10 -8V-2H14V17H-14ZM-4.5 -2H4.5V-8A4.5 4.5 0 0 0 -4.5 -8Z",
        ["user"] = "M0 -19A9 9 0 1 1 0 -1A9 9 0 1 1 0 -19ZM-17 18C-17 6 -9 1 0 1C9 1 17 6 17 18Z",
        ["friends"] = "M-7 -17A7.5 7.5 0 1 1 -7 -2A7.5 7.5 0 1 1 -7 -17ZM-21 16C-21 5 -15 0 -7 0C1 0 7 5 7 16ZM9 -15A6.5 6.5 0 1 1 8 -2C10 -6 10 -11 9 -15ZM9 0C17 0 21 6 21 14H11C11 8 10 4 7 1Z",
        ["mail"] = "M-19 -13H19L0 3ZM-19 -8L0 8L19 -8V14H-19Z",
        ["chat"] = "M-18 -15H18V10H1L-9 19V10H-18Z",
        ["send"] = "M-19 -16L20 0L-19 16L-13 3L4 0L-13 -3Z",
        ["bell"] = "M0 -20C9 -18 13 -12 13 -3C13 5 15 7 18 11H-18C-15 7 -13 5 -13 -3C-13 -12 -9 -18 0 -20ZM-6 14H6C5 20 -5 20 -6 14Z",
        ["cart"] = "M-20 -18H-13L-11 -11H19L14 5H-8L-7 8H13V12H-11L-17 -14H-20ZM-8 14A3.4 3.4 0 1 1 -8 20.8A3.4 3.4 0 1 1 -8 14ZM10 14A3.4 3.4 0 1 1 10 20.8A3.4 3.4 0 1 1 10 14Z",
        ["trophy"] = "M-11 -18H11V-14H19C19 -4 15 1 9 2C7 5 5 6 3 7V12H10V18H-10V12H-3V7C-5 6 -7 5 -9 2C-15 1 -19 -4 -19 -14H-11ZM-15 -10C-14 -6 -13 -4 -11 -3V-10ZM15 -10H11V-3C13 -4 14 -6 15 -10Z",
        ["chart"] = "M-18 2H-8V17H-18ZM-5 -8H5V17H-5ZM8 -17H18V17H8Z",
        ["cards"] = "M-19 -10L-3 -17L0 -10L-6 -8L-2 15L-8 17ZM-2 -12L13 -16L20 9L5 14Z",
        ["scroll"] = "M-14 -18H14V-11H11V11H14V18H-14V11H-11V-11H-14ZM-7 -7V-3H7V-7ZM-7 2V6H7V2Z",
        ["search"] = "M-5 -19A14 14 0 1 1 -5 9A14 14 0 1 1 -5 -19ZM-5 -13A8 8 0 1 0 -5 3A8 8 0 1 0 -5 -13ZM7 3L20 15L15 20L3 7Z",
        ["edit"] = "M9 -19L18 -10L-8 16L-18 18L-16 8Z",
        ["trash"] = "M-15 -14H-6L-4 -18H4L6 -14H15V-9H-15ZM-13 -6H13L11 18H-11Z",
        ["share"] = "M3 -18L20 -3L3 12V3C-8 3 -14 7 -18 17C-18 1 -11 -8 3 -9Z",
        ["camera"] = "M-19 -12H-9L-6 -17H6L9 -12H19V15H-19ZM0 -7A8 8 0 1 0 0 9A8 8 0 1 0 0 -7Z",
        ["phone"] = "M-11 -20H11V20H-11ZM-7 -15V11H7V-15ZM-2 14V17H2V14Z",
        ["globe"] = "M0 -18A18 18 0 1 1 0 18A18 18 0 1 1 0 -18ZM-13 -4H-7C-7 -8 -6 -11 -5 -12C-9 -11 -12 -8 -13 -4ZM-2.5 -13V-4H2.5V-13ZM5 -12C6 -11 7 -8 7 -4H13C12 -8 9 -11 5 -12ZM-13 4C-12 8 -9 11 -5 12C-6 11 -7 8 -7 4ZM-2.5 4V13H2.5V4ZM7 4C7 8 6 11 5 12C9 11 12 8 13 4Z",
        ["screen"] = "M-18 -18H-5V-12H-12V-5H-18ZM18 -18H5V-12H12V-5H18ZM-18 18H-5V12H-12V5H-18ZM18 18H5V12H12V5H18Z",
        ["door"] = "M-15 -18H5V-12H-9V12H5V18H-15ZM3 -11L17 0L3 11V4H-5V-4H3Z",
        ["gear"] = (Polygon([.. Enumerable.Range(0, 8).SelectMany(i => new[] { (14, -15), (20, -10), (20, 10), (14, 15) },
            (i, tooth) => Around(0, 0, tooth.Item1, 45 * i + tooth.Item2))]) - Disc(0, 0, 6.5)).Data,
    };

    public static IEnumerable<Sprite> Sprites => s_paths.Keys.Select(name => Parts.Sign($"icon-{name}", 52, 54, Icon(name, "#1A1050")));

    /// <summary>A sign in its outline; dark is the text colour of the button it stands on.</summary>
    public static Drawing Icon(string name, string dark) => Plain(name, dark, dark, 7).At(0, 1.5) + Plain(name, "#fff");

    public static Drawing Plain(string name, Paint fill, Paint? stroke = null, double width = 0) => Fill(s_paths[name], fill, stroke, width);
}
