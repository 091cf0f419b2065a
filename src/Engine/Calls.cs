using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Calls methods by name, for templates, popups and delayed calls.</summary>
public static class Calls
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<(Type Type, string Name, bool HasValue), Method?> s_methods = new();

    /// <summary>One method ready to be called: with the value when it takes one, without when it doesn't.</summary>
    sealed class Method(MethodInfo info)
    {
        readonly ParameterInfo[] m_parameters = info.GetParameters();
        readonly MethodInvoker m_invoker = MethodInvoker.Create(info);

        public void Call(object target, object? value)
        {
            switch (m_parameters.Length)
            {
                case 0:
                    m_invoker.Invoke(target);
                    break;
                case 1:
                    m_invoker.Invoke(target, Fit(value, m_parameters[0]));
                    break;
                default:
                    object?[] values = [.. m_parameters.Select((parameter, i) => Fit(i == 0 ? value : null, parameter))];
                    m_invoker.Invoke(target, values.AsSpan());
                    break;
            }
        }

        static object? Fit(object? value, ParameterInfo parameter)
        {
            Type type = parameter.ParameterType;
            if (value is null)
                return parameter.HasDefaultValue ? parameter.DefaultValue
                    : type.IsValueType ? Activator.CreateInstance(type)
                    : type == typeof(string) ? "" : null;
            if (type.IsInstanceOfType(value))
                return value;
            Type plain = Nullable.GetUnderlyingType(type) ?? type;
            if (plain.IsEnum)
                return value is string name ? Enum.Parse(plain, name) : Enum.ToObject(plain, value);
            return Convert.ChangeType(value is Enum ? Convert.ToInt32(value) : value, plain,
                System.Globalization.CultureInfo.InvariantCulture);
        }
    }

    public static bool Has(Type type, string method) => Look(type, method, false) != null;

    /// <summary>False when the target has no such method. What the method throws is logged and ends only this call.</summary>
    public static bool Call(object target, string method, object? value = null)
    {
        if (Look(target.GetType(), method, value != null) is not { } found)
            return false;
        try
        {
            found.Call(target, value);
        }
        catch (Exception error)
        {
            string place = target is Component component ? component.Node.Path : "";
            Log.Error($"{place} {target.GetType().Name}.{method}", error is TargetInvocationException ? error.InnerException! : error);
        }
        return true;
    }

    /// <summary>Tells a node's components, or without one those of the nearest node upwards that has such a method. An empty name tells nobody.</summary>
    public static void Tell(Component from, Node? target, string method, object? value = null)
    {
        if (method.Length == 0)
            return;
        for (Node? node = target ?? from.Node; node != null; node = target is null ? node.Parent : null)
            if (node.Send(method, value))
                return;
        if (target is null || target.Exists())
            Log.Warning($"{from.Node.Path} ({from.GetType().Name}): nobody has a method {method}");
    }

    /// <summary>Whether <see cref="Tell"/> would find somebody.</summary>
    public static bool HasReceiver(Component from, Node? target, string method) => Receivers(from, target, method).Any();

    /// <summary>Whom <see cref="Tell"/> would reach.</summary>
    internal static IEnumerable<Component> Receivers(Component from, Node? target, string method)
    {
        for (Node? node = target ?? from.Node; node != null; node = target is null ? node.Parent : null)
            if (node.Components.Where(component => Has(component.GetType(), method)).ToArray() is { Length: > 0 } found)
                return found;
        return [];
    }

    /// <summary>Of several methods with one name the one that suits what is sent.</summary>
    static Method? Look(Type type, string name, bool hasValue) => s_methods.GetOrAdd((type, name, hasValue), static key =>
    {
        for (Type? level = key.Type; level != null && level != typeof(object); level = level.BaseType)
        {
            bool engine = level.Assembly == typeof(Calls).Assembly;     // whose life-cycle methods aren't for others
            MethodInfo? best = level.GetMethods(Own)
                .Where(method => method.Name == key.Name && !method.IsGenericMethod && (method.IsPublic || !engine))
                .OrderBy(method => Math.Abs(method.GetParameters().Length - (key.HasValue ? 1 : 0))).FirstOrDefault();
            if (best != null)
                return new Method(best);
        }
        return null;
    });
}
