using System.Collections.Concurrent;
using Engine;
using Game.Data;

namespace Tests.Data;

public class ReplyTests
{
    [Fact]
    public void A_bad_value_is_logged_once_and_the_rest_is_still_read()
    {
        var lines = new ConcurrentQueue<string>();
        void Listen(string text, string trace, LogLevel level) => lines.Enqueue(text);
        Log.Received += Listen;
        try
        {
            Assert.True(Reply.Open("""<root><result win="abc" plg="30000000000" free="" exp="1.5" bar="3_x"/></root>""",
                null, out Reply root));
            Reply result = root["result"];

            Assert.False(result.Read("win", out long _));
            Assert.Equal(30_000_000_000, result.Long("plg"));
            Assert.Equal(7, result.Int("free", 7));
            Assert.True(result.Has("free"));
            Assert.Equal(1.5f, result.Float("exp"));
            Assert.Equal(9, result.Int("newfree", 9));

            Fields bar = result.Split("bar", '_');
            Assert.Equal((3, 0, 0), (bar.Int(0), bar.Int(1), bar.Int(2)));
        }
        finally
        {
            Log.Received -= Listen;
        }
        Assert.Equal(3, lines.Count(line => line.StartsWith("win:") || line.StartsWith("bar:")));
    }

    [Theory]
    [InlineData(Reply.Failed)]
    [InlineData("no xml")]
    public void A_failed_request_opens_nothing(string xml) => Assert.False(Reply.Open(xml, null, out _));

    [Fact]
    public void Paths_find_elements_in_document_order()
    {
        var root = Reply.Parse("""<root><tasks><task id="1"/></tasks><x/><tasks><task id="2"/></tasks></root>""");

        Assert.Equal([1, 2], root.All("tasks/task").Select(task => task.Int("id")));
        Assert.False(root["tasks/none"].Exists);
        Assert.Equal("", root["tasks/none"].Text("id"));
    }
}
