using Art;
using Art.Kit;
using Art.Rendering;
using Art.Subjects;
using SkiaSharp;

namespace Tests.Art;

public class SubjectTests
{
    [Fact]
    public void Every_subject_fills_its_cell_and_stays_inside()
    {
        Assert.All(Catalogue.Names, name =>
        {
            var box = Catalogue.Draw(name).Bounds!.Value;
            Assert.True(box is { Left: >= 0, Top: >= 0, Right: <= 240, Foot: <= 240 }, $"{name} reaches {box}");
            Assert.True(Math.Max(box.Width, box.Height) > 150, $"{name} is only {box}");
        });
    }

    [Fact]
    public void Light_and_shadow_of_great_words_end_within_their_pictures()
    {
        // the hoard lies at the foot of the screen, and the plaque is stretched
        Assert.All(Greetings.Sprites.Where(sprite => sprite.Name is not ("hoard" or "plaque")), sprite =>
        {
            using SKBitmap drawn = Renderer.Draw(sprite.Svg, .5);
            int cut = Enumerable.Range(0, drawn.Width * drawn.Height).Select(i => (X: i % drawn.Width, Y: i / drawn.Width))
                .Where(at => at.X == 0 || at.Y == 0 || at.X == drawn.Width - 1 || at.Y == drawn.Height - 1).Max(at => drawn.GetPixel(at.X, at.Y).Alpha);
            Assert.True(cut < 20, $"{sprite.Name} is cut off where it still covers {cut} of 255");
        });
    }

    [Fact]
    public void A_machine_without_a_theme_gets_the_same_look_every_time_and_not_its_neighbours()
    {
        string machine = Directory.CreateTempSubdirectory("machine").FullName;
        File.WriteAllText(Path.Combine(machine, "machine.xml"), "<machine />");
        string Key(string name) => Studio.Plan(Path.Combine(machine, "art"), name).Single(job => job.Id == "texture/slots").Key;

        Assert.Equal(Key("Vodeder"), Key("Vodeder"));
        Assert.NotEqual(Key("Vodeder"), Key("Vodeder2"));
        Directory.Delete(machine, true);
    }

    [Theory]
    [InlineData("<theme title=\"X\" like=\"Sea\"\n symbols=\"Turtel\" />", "(1): error: there is no subject \"Turtel\"; did you mean \"Turtle\"?")]
    [InlineData("<theme title=\"X\" like=\"See\" />", "(1): error: there is no look \"See\"; did you mean \"Sea\"?")]
    [InlineData("<theme title=\"X\" like=\"Sea\">\n <background><layer><sun x=\"left\" y=\"2\" /></layer></background></theme>",
        "(2): error: x is \"left\", not a number")]
    [InlineData("<theme title=\"X\" like=\"Sea\">\n <tile subject=\"Turtel\" /></theme>",
        "(2): error: there is no subject \"Turtel\"; did you mean \"Turtle\"?")]
    [InlineData("<theme title=\"X\" like=\"Sea\">\n <wild subject=\"Turtle\" glow=\"blue\" /></theme>", "(2): error: \"blue\" is no colour like #FFA81E")]
    [InlineData("<theme title=\"X\" like=\"Sea\">\n <background>\n <layer><sky colours=\"#123456 #GG\" /></layer></background></theme>",
        "(3): error: \"#GG\" is no colour like #FFA81E")]
    public void A_mistake_in_a_theme_is_explained(string theme, string message)
    {
        string folder = Directory.CreateTempSubdirectory("art").FullName;
        File.WriteAllText(Path.Combine(folder, "theme.xml"), theme);
        try
        {
            var fault = Assert.Throws<ArtFault>(() => Studio.Plan(folder, "X")[0].Draw());
            Assert.EndsWith("theme.xml" + message, fault.Message);
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }
}
