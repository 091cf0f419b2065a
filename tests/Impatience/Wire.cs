using System.Net;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Server;

namespace Tests.Impatience;

/// <summary>The way to the server: it takes some frames, asks for feature rounds, and loses or spoils what it is told to.</summary>
sealed class Wire(Running game, Random random) : HttpMessageHandler
{
    public const string Cut = "the wire was cut";

    readonly HttpMessageInvoker m_server = new(new LocalHandler(game.Server, inline: true));
    readonly List<(long Due, Action Arrive)> m_underWay = [];

    public bool IsClosed { get; set; }

    public void Step()
    {
        foreach (var reply in m_underWay.Where(reply => reply.Due <= game.World.Frame).ToArray())
        {
            m_underWay.Remove(reply);
            reply.Arrive();
        }
    }

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        var reply = new TaskCompletionSource<HttpResponseMessage>();
        if (IsClosed)
            return reply.Task;
        if (request.Content is null)
            return m_server.SendAsync(request, cancel);
        string? text = Answer(request, cancel);
        m_underWay.Add((game.World.Frame + random.Next(game.Habits.Delay + 1), Arrive));
        return reply.Task;

        void Arrive()
        {
            if (text is null)
                reply.SetException(new HttpRequestException(Cut));
            else
                reply.SetResult(new(HttpStatusCode.OK) { Content = new StringContent(text) });
        }
    }

    /// <summary>Null when no reply comes.</summary>
    string? Answer(HttpRequestMessage request, CancellationToken cancel)
    {
        Habits habits = game.Habits;
        string action = request.RequestUri!.Segments[^1], form = request.Content!.ReadAsStringAsync(cancel).Result, name = action;
        bool isSpin = action == "spin" && !form.Contains("task=true");
        if (isSpin && game.MachineOf(int.Parse(Regex.Match(form, @"\bsid=(-?\d+)").Groups[1].Value)) is { } machine)
        {
            bool isFree = game.StateOf(machine).IsNextFree;
            name = isFree ? "free spin" : "paid spin";
            if (form.Contains("free=False"))
            {
                if (!game.HasStarted)
                    habits.Errors.Add("A paid spin that nobody has started");
                game.HasStarted &= form.Contains("auto=True");
            }
            // only what chance could bring as well: a round begins with a paid spin
            if (!isFree && habits.Round(machine) is { } round)
                request.Content = new StringContent(form += "&icons=" + Uri.EscapeDataString(round));
        }
        Experiment trouble = habits.TroubleFor(name);
        if (trouble == Experiment.Lost && random.Next(2) != 0)
            return Lose($"{name} never arrived");

        long before = game.Account?.Coins ?? 0;
        string text = m_server.SendAsync(request, cancel).Result.Content.ReadAsStringAsync(cancel).Result;
        long paid = (game.Account?.Coins ?? 0) - before;
        if (paid != 0)
            habits.Ledger.Add((name, paid));
        if (isSpin)
        {
            game.Habits.Findings.Count("spins");
            (habits.Spins, habits.Refusal) = (habits.Spins + 1, Regex.Match(text, "<error id=\"(\\d+)").Groups[1].Value);
        }
        game.Trace($">> {name} {Regex.Replace(form, @"&?\b(uuid|id|gameId|ab_test|aid|box|dailyTask)=[^&]*", "")} "
            + $"paid {paid:n0} << {text[..Math.Min(text.Length, isSpin ? 600 : 260)]}");
        return trouble switch
        {
            Experiment.Lost => Lose($"reply of {name} lost"),
            Experiment.Garbled => Garble(name, text),
            _ => text,
        };
    }

    string? Lose(string what)
    {
        game.Habits.Findings.Count("failed requests");
        game.Trace("!! " + what);
        game.Habits.Troubles.Add(what);
        return null;
    }

    string Garble(string action, string text)
    {
        XElement root = XElement.Parse(text);
        // each name has the same chance, however many rows carry it; a spin's own result has more
        XElement top = random.Next(3) > 0 && action.EndsWith("spin") ? root.Element("result") ?? root : root;
        XAttribute[][] named = [.. top.DescendantsAndSelf().Attributes().GroupBy(field => (field.Parent!.Name, field.Name)).Select(same => same.ToArray())];
        string what = "XML cut";
        if (named.Length == 0 || random.Next(12) == 0)
            text = text[..random.Next(text.Length)];
        else
        {
            XAttribute[] fields = named[random.Next(named.Length)];
            string how = ((string[])["dropped", "empty", "garbled", "huge", "beyond long", "negative", "halved", "element dropped"])[random.Next(8)];
            what = $"{fields[0].Parent!.Name}.{fields[0].Name} {how}";
            foreach (XAttribute field in fields)
                if (how == "dropped")
                    field.Remove();
                else if (how == "element dropped" && field.Parent!.Parent != null)
                    field.Parent.Remove();
                else
                    field.Value = how switch
                    {
                        "garbled" => "x;|,_:x",
                        "huge" => Regex.Replace(field.Value, @"\d+", "2000000000"),
                        "beyond long" => Regex.Replace(field.Value, @"\d+", "99999999999999999999"),
                        "negative" => Regex.Replace(field.Value, @"\d+", "-$0"),
                        "halved" => field.Value[..(field.Value.Length / 2)],
                        _ => "",
                    };
            text = root.ToString(SaveOptions.DisableFormatting);
        }
        game.Habits.Findings.Count("mutated replies");
        game.Trace($"!! {action}: {what}");
        game.Habits.Troubles.Add($"{action}: {what}");
        return text;
    }
}
