using Game.Framework.Reels.Results;

namespace Game.Framework.Engine.PlayData;

/// <summary>Cells that turn wild.</summary>
public class PlayType178Parse(string data) : PlayTypeParseBase(PlayType.Type_178_DirarEzazi_ChangeWild)
{
    public List<string> ChangeWildList = new PlayText(data).Texts();
}
