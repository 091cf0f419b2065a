using System.Numerics;

namespace Game.MiniGames.Overlays;

/// <summary>A treasure box with its number on the lid. A new one drops into its place.</summary>
public class ZezorIvidirerBoxItem_pre : Component
{
    const float Height = 400;

    public PickCover cover = null!;
    public Label index = null!;

    public void SetIndex(int number)
    {
        index.Text = number.ToString();
        index.Node.SetParent(cover.lid, keepPlace: true);
    }

    public IEnumerator<Wait> PlayFallDown(float delay, float duration)
    {
        Vector3 place = cover.lid.Position;
        cover.lid.Y += Height;
        yield return Wait.Seconds(delay);
        cover.lid.MoveTo(place, duration, Ease.OutBounce);
    }
}
