using Xunit.Abstractions;

namespace Tests.Runner;

/// <summary>xunit's own choices, but each line of a theory's data is a test of its own, as for dotnet test.</summary>
sealed class FrameworkOptions : ITestFrameworkDiscoveryOptions, ITestFrameworkExecutionOptions
{
    public TValue GetValue<TValue>(string name) => name == "xunit.discovery.PreEnumerateTheories" ? (TValue)(object)true : default!;

    public void SetValue<TValue>(string name, TValue value) => throw new NotSupportedException();
}
