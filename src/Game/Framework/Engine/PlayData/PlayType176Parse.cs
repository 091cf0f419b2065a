using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>A game of picks.</summary>
public class PlayType176Parse : PlayTypeParseBase
{
    public int pickNum;
    public List<string> pickList;
    public int freespinNum;

    public PlayType176Parse(string data) : base(PlayType.Type_176_DirarEzazi_MiniGame)
    {
        PlayTexts s = new PlayText(data).Cut('_');
        pickNum = s[0].Int();
        pickList = s[1].Texts();
        freespinNum = s[2].Int();
    }
}
