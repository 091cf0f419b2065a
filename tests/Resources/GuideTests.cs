using Tests.Rig;

namespace Tests.Resources;

public sealed class GuideTests : IDisposable
{
    readonly GameRig m_game = new("FirstGuideScene", edition: "900");

    public void Dispose()
    {
        m_game.Errors.RemoveAll(error => error.Contains("Scence"));
        m_game.Dispose();
    }

    [Fact]
    public void Taps_lead_through_the_texts_to_the_lobby()
    {
        foreach (string text in new[] { "Welcome*", "Choose*", "Here are*" })
        {
            m_game.Player.Until(text);
            Assert.False(m_game.Player.Sees("Tap to go on"));       // it is still writing
            m_game.Player.Press("Next");
        }
        m_game.Player.Until(() => m_game.World.SceneName == "Scence", () => "the guide doesn't end");
    }
}
