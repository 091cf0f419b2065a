namespace Tests.Runner;

/// <summary>What a worker says of a test.</summary>
/// <param name="Text">Why it has failed or been skipped.</param>
sealed record Report(Outcome Outcome, string Test = "", string Text = "", double Seconds = 0);

enum Outcome { Started, Passed, Failed, Skipped, AllDone }
