namespace Game.Quests.Collecting;

/// <summary>A spin has dropped something for the collection: it appears, waits, and flies off.</summary>
public class AddCollectMis_pre : AlertBase
{
    public Node First = null!, Second = null!, Third = null!;
    public Sprite MySprite1 = null!, MySprite2 = null!, MySprite3 = null!;
    public Clip? CloseSound;
    public float m_DelayBonusEndTime = 3;

    protected override void OnStart()
    {
        base.OnStart();
        MySprite1.SpriteName = MySprite2.SpriteName = MySprite3.SpriteName = Slots.V_DropName;
        Player.F_GetCollectMission();       // the collection's pill goes by its rows
    }

    public void OnStartCollect()
    {
        First.SetActive(false);
        Second.SetActive(true);
    }

    public void OnClickCollect()
    {
        Play(CloseSound);
        Second.SetActive(false);
        Third.SetActive(true);
        Invoke(nameof(OnClickClose), m_DelayBonusEndTime);
    }
}
