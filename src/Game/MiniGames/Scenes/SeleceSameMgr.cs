/*
 * Gives each opened box its value together with a picture name, and marks repeats. NextValue
 * stores the name in the box because its ShowContent reads it from there; m_pictures keeps the
 * choice, so equal values look equal. ShowPick then compares the box with the open ones. The two
 * lights swing by themselves every frame.
 */
namespace Game.MiniGames.Scenes;

/// <summary>The game in which the player looks for equal values. Each value gets a picture when it first comes up.</summary>
public class SeleceSameMgr : BoxBoard
{
    public Sprite LightLeft = null!, LightRight = null!;
    public Clip? m_MatchTwo, m_MatchSec;

    readonly Dictionary<long, string> m_pictures = [];
    List<string> m_pool = [];
    float m_leftSpeed, m_rightSpeed;

    protected override string BoxName => "selSame_";

    protected override void OnStart()
    {
        base.OnStart();
        m_pool = [.. GamePos.ContentImgList ?? []];
        LightLeft.Node.SetActive(ShowPicture(LightLeft, GamePos.LightLeft));
        LightRight.Node.SetActive(LightLeft.Node.ActiveSelf && ShowPicture(LightRight, GamePos.LightRight));
        (m_leftSpeed, m_rightSpeed) = (World.Random.Next(10, 16), -World.Random.Next(10, 16));
    }

    protected override void OnFrame()
    {
        Swing(LightLeft.Node, ref m_leftSpeed, -30, 50);
        Swing(LightRight.Node, ref m_rightSpeed, -50, 30);
    }

    static void Swing(Node light, ref float speed, float least, float most)
    {
        float angle = light.Tilt;
        // Past a limit the speed gets the sign that leads back towards 0: at 51 with a limit of 50
        // it turns negative. A plain reversal would turn a light round again if it were still
        // outside on the next frame.
        if (angle < least || angle > most)
            speed = MathF.CopySign(speed, -angle);
        light.Rotation = new(0, 0, angle + speed * World.Delta);
    }

    protected override long NextValue(CoveredBox box)
    {
        long value = Picks.F_GetShowScore();
        ((SelectSameItem_pre)box).m_showImgName = GetScoreImgName(value);
        return value;
    }

    /// <summary>Empty when the pictures have run out: the value alone is shown.</summary>
    public string GetScoreImgName(long value)
    {
        if (m_pictures.TryGetValue(value, out string? known) || m_pool.Count == 0)
            return known ?? "";
        int drawn = World.Random.Next(100) % m_pool.Count;
        m_pictures[value] = m_pool[drawn];
        // A drawn entry leaves the pool, so that it cannot serve a second value.
        m_pool.RemoveAt(drawn);
        return m_pictures[value];
    }

    protected override void ShowPick(CoveredBox box)
    {
        // The count includes the box itself once it is open, so a repeat needs more than 1.
        bool isRepeated = m_canSelBox.Count(other => other.V_IsOpen && other.Value == box.Value) > 1, isLast = m_OpenTime > LastPick;
        if (isRepeated)
            m_canSelBox.ForEach(other => ((SelectSameItem_pre)other).F_SameScoreFlash(box.Value));
        if (isLast || isRepeated)
            PlaySelectSameEff(isLast);
    }

    public void PlaySelectSameEff(bool third) => Audio.PlaySound(third ? m_MatchSec : m_MatchTwo);
}
