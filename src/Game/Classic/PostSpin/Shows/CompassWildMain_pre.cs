/*
 * Lays a compass over its start cell and hands it to PlayAndChange, which waits until the compass
 * sends EndCompassWild and then turns the end cells wild.
 */
namespace Game.Classic.PostSpin.Shows;

/// <summary>A compass spins, and the cells that it points to turn wild.</summary>
public class CompassWildMain_pre : PointedWilds
{
    const string Compass = "25";

    /// <summary>
    /// No iterator itself, so symbol, sound and compass are in place before the routine first
    /// waits.
    /// </summary>
    protected override IEnumerator<Wait> Steps()
    {
        Send(EM_GAMEEVENT.ChangeIconPic, $"{Slots.V_CompassWildStartPos}", Compass);
        Play("CompassWildSound");
        Node compass = Put(IconAdnim, "CompassWildSon", PlaceOf(Slots.V_CompassWildStartPos));
        return PlayAndChange(compass, Slots.V_CompassWildEndPos, 2, nameof(SlotsRewardMgr.EndCompassWild));
    }

    public void PlayCompassSound() => m_loop = Play("CompassSound", loop: true);

    public void EndCompassWild() => m_IfStartChangeWild = true;
}
