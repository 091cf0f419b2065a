using System.Reflection;
using Game.Data.Machines;

namespace Tests.Rig;

/// <summary>Puts a machine into the state that a test begins with; in the game only <c>Game.Data</c> can do that.</summary>
static class State
{
    const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <param name="values">Fields, and properties that have a setter.</param>
    public static void Put(this SlotsMachineDB slots, params ReadOnlySpan<(string Name, object Value)> values)
    {
        foreach ((string name, object value) in values)
            if (typeof(SlotsMachineDB).GetField(name, Any) is { } field)
                field.SetValue(slots, value);
            else
                typeof(SlotsMachineDB).GetProperty(name)!.SetValue(slots, value);
    }
}
