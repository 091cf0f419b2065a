/*
 * Each time CreateTime has passed, OnFrame destroys the effects of the last round and creates the
 * next template's, as many as Nums says at the same index.
 */
namespace Game.Core.Tools;

/// <summary>Shows one effect after another, each several times over, to see what they cost.</summary>
[Unused("to try an effect by hand")]
public class ParticleSystemTest_pre : ViewBase
{
    public List<Template> ParticleList = [];

    /// <summary>How many of each.</summary>
    public List<int> Nums = [];

    public bool m_IfCreate = true;
    public float CreateTime = 5;

    readonly List<Node> EffList = [];
    float CreateGo;
    int m_Count;

    protected override void OnFrame()
    {
        if (!m_IfCreate || (CreateGo += World.Delta) <= CreateTime)
            return;
        CreateGo = 0;
        FunctionUtil.DestroyLsObjs(EffList);
        // One round stays empty after the last effect: with two effects and 5 seconds they come at
        // about 5 and 10, nothing at 15, the first again at 20.
        if (m_Count >= ParticleList.Count)
        {
            m_Count = 0;
            return;
        }
        for (int i = 0; i < Nums[m_Count]; i++)
            CreateParticle(m_Count, 0, 0);
        m_Count++;
    }

    public void CreateParticle(int index, float PosX, float PosY)
    {
        Node effect = ParticleList[index].Create(Node);
        effect.Position = new(PosX, PosY, -100);
        EffList.Add(effect);
    }
}
