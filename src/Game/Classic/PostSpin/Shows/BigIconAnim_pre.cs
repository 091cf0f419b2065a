using Game.Classic.PostSpin.Overlays;

namespace Game.Classic.PostSpin.Shows;

/// <summary>One big symbol over a block of equal ones, hung on its top left corner.</summary>
public class BigIconAnim_pre : ReelPiece
{
    const float m_DelayTime = 4;

    /// <summary>The kind of effects of which the block's size chooses one.</summary>
    const int BySize = 3;

    public Sprite AnimSprite = null!;

    /// <summary>The machine names the kind of its effects, and one of that kind for each of its big symbols.</summary>
    public List<Node> Kinds = [];

    Node? m_BigIconAnimCallBackObj;
    string m_BigIconAnimCallBackFun = "";

    public void Init(EM_BigAdminType type, Node father, string method)
    {
        (m_BigIconAnimCallBackObj, m_BigIconAnimCallBackFun) = (father, method);
        ShowBigSymbol(AnimSprite, $"{Slots.V_BigIconAdminIndexType}");
        int place = Slots.V_BigIconAdminInfoKeys.IndexOf(Slots.V_BigIconAdminIndexType);
        if (place >= 0 && int.TryParse(Slots.V_BigIconAdminEffType, out int kind) && Kinds.ElementAtOrDefault(kind - 1) is { } effects)
            Show([.. effects.Children], Slots.V_BigIconAdminIndexKeys.ElementAtOrDefault(place) + (kind == BySize ? (int)type % 3 - 1 : 0));
        Play("BigSymbol");
        Invoke(nameof(TellEnd), m_DelayTime);
    }

    void TellEnd() => m_BigIconAnimCallBackObj.OrNull()?.Send(m_BigIconAnimCallBackFun);
}
