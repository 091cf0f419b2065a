using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>One big symbol over a block of equal ones, hung on its top left corner.</summary>
public class BigIconAnim_pre : ReelPiece
{
    const float m_DelayTime = 4;

    /// <summary>The kind of effect that depends on the block's size.</summary>
    const int BySize = 3, Kinds = 8;

    public Sprite AnimSprite = null!;

    /// <summary>The machine names one for each of its big symbols.</summary>
    public List<Node> EffList = [];

    Node? m_BigIconAnimCallBackObj;
    string m_BigIconAnimCallBackFun = "";

    public void Init(EM_BigAdminType type, Node father, string method)
    {
        (m_BigIconAnimCallBackObj, m_BigIconAnimCallBackFun) = (father, method);
        ShowBigSymbol(AnimSprite, $"{Slots.V_BigIconAdminIndexType}");
        int place = Slots.V_BigIconAdminInfoKeys.IndexOf(Slots.V_BigIconAdminIndexType);
        if (place >= 0 && int.TryParse(Slots.V_BigIconAdminEffType, out int kind) && kind is >= 1 and <= Kinds)
            Show(EffList, Slots.V_BigIconAdminIndexKeys.ElementAtOrDefault(place) + (kind == BySize ? (int)type % 3 - 1 : 0));
        Play("BigSymbol");
        Invoke(nameof(TellEnd), m_DelayTime);
    }

    void TellEnd() => m_BigIconAnimCallBackObj.OrNull()?.Send(m_BigIconAnimCallBackFun);
}
