using System.Net;
using System.Net.Sockets;
using System.Text;
using Game.Net;
using Tests.Rig;

namespace Tests.Net;

/// <summary>The link against a real server on loopback that misbehaves.</summary>
public sealed class LinkTests : IDisposable
{
    readonly TcpListener m_server = new(IPAddress.Loopback, 0);
    readonly GameRig m_game = new();
    readonly string m_address;

    public LinkTests()
    {
        m_server.Start();
        m_address = $"http://{m_server.LocalEndpoint}/slot/";
        WebCall.Client = new HttpClient { Timeout = Timeout.InfiniteTimeSpan };
        m_game.World.WallClock = () => DateTime.Now;
        m_game.Root.m_WebHelper.V_WebUrl = m_address;
    }

    public void Dispose()
    {
        m_server.Dispose();
        m_game.Forgive("发生错误", "发生网络错误", "超时", "could not be handled");      // each of these failures is also a line in the log
        m_game.Dispose();
    }

    /// <summary>Answers the next connections with these bytes, whatever is asked.</summary>
    void Serve(params string[] answers) => Task.Run(async () =>
    {
        foreach (string answer in answers)
        {
            using TcpClient visitor = await m_server.AcceptTcpClientAsync();
            byte[] question = new byte[4096];
            _ = await visitor.GetStream().ReadAsync(question);
            await visitor.GetStream().WriteAsync(Encoding.UTF8.GetBytes(answer));
        }
    });

    static string Http(string body, string status = "200 OK") =>
        $"HTTP/1.1 {status}\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\nConnection: close\r\n\r\n{body}";

    string Ask(string action = "getVersion", bool alert = true)
    {
        string? reply = null;
        m_game.Root.m_WebHelper.F_PostInfoGetResult(action, null, (xml, _) => reply = xml, alert);
        WaitFor(() => reply != null);
        return reply ?? "no reply at all";
    }

    void WaitFor(Func<bool> condition)
    {
        for (int i = 0; !condition() && i < 5000; i++)
        {
            m_game.World.Step();
            Thread.Sleep(1);
        }
    }

    public static TheoryData<string> Misbehaviours => new()
    {
        "",                                                         // hangs up
        "HTTP/1.1 200 OK\r\nContent-Length: 500\r\n\r\n<root><ga",  // breaks off
        Http("<root/>", "500 Internal Server Error"),
        Http("<html><body>Please log in"),
        Http("<root><game version=\"1"),
        Http("<other><game version=\"1\"/></other>"),
        Http("<root><error msg=\"no number\"/></root>"),
    };

    [Theory, MemberData(nameof(Misbehaviours))]
    public void Every_failure_gives_the_empty_reply_and_the_next_request_goes_out(string answer)
    {
        Serve(answer, Http("<root><fine/></root>"));

        Assert.Equal("<root></root>", Ask());
        Assert.True(m_game.Root.m_AlertMgr.F_IsHasAlert() || m_game.Root.m_WebHelper.m_TimeOutCount == 1);
        Assert.Equal("<root><fine/></root>", Ask());
    }

    [Theory]
    [InlineData("http://x;|,_:x/slot/")]
    [InlineData("http://localhost:1/slot/")]
    public void A_server_that_is_not_where_the_greeting_says_is_looked_for_where_it_greeted(string named)
    {
        m_game.Root.m_PhoneHelper.CheckVerAdd = m_address + "loading2";
        m_game.Root.m_WebHelper.V_WebUrl = named;
        Serve(Http("<root><fine/></root>"));

        Assert.Equal("<root></root>", Ask());
        Assert.Equal("<root></root>", Ask());
        Assert.Equal("<root><fine/></root>", Ask());
    }

    [Fact]
    public void A_silent_server_is_given_up()
    {
        m_game.Root.m_WebHelper.m_TimeOutWait = TimeSpan.FromMilliseconds(200).Ticks;

        Assert.Equal("<root></root>", Ask(alert: false));
    }

    [Fact]
    public void A_callback_that_fails_does_not_hold_up_the_queue()
    {
        Serve(Http("<root/>"), Http("<root><fine/></root>"));
        m_game.Root.m_WebHelper.F_PostInfoGetResult("first", null, (_, _) => throw new InvalidOperationException("broken"), false);

        Assert.Equal("<root><fine/></root>", Ask());
    }

    [Theory]
    [InlineData("200 OK", "<root><error id=\"1\"/></root>")]       // what it says is the caller's affair
    [InlineData("404 Not Found", "<root></root>")]
    public void A_get_hands_over_the_body_or_the_empty_reply_once(string status, string expected)
    {
        Serve(Http("<root><error id=\"1\"/></root>", status));
        List<string> replies = [];

        m_game.Root.m_WebHelper.F_PostInfoGetResultByUrl(m_address, new Dictionary<string, object> { ["a"] = "b c" }, (xml, _) => replies.Add(xml));
        WaitFor(() => replies.Count > 0);
        m_game.World.Step();

        Assert.Equal([expected], replies);
    }

    [Fact]
    public void Out_of_coins_sets_the_balance_and_opens_the_offer()
    {
        Serve(Http("<root><error id=\"20001\" msg=\"1500\"/><event flag=\"2\"/></root>"));

        Assert.Equal("<root></root>", Ask("spin"));
        Assert.Equal(1500, m_game.DB.m_LvDB.V_GetNowPoint);
    }
}
