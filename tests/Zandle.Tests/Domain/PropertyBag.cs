using System.Reflection;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>An interface whose properties simply keep what is set, for a player's device in memory.</summary>
public class PropertyBag : DispatchProxy
{
    private readonly Dictionary<string, object?> _values = [];

    public static T Create<T>(Action<T> setUp)
        where T : class
    {
        var bag = Create<T, PropertyBag>();
        setUp(bag);
        return bag;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var name = targetMethod!.Name[4..];
        if (args!.Length == 1)
            return _values[name] = args[0];

        var type = targetMethod.ReturnType;
        return _values.GetValueOrDefault(name) ?? (type.IsValueType ? Activator.CreateInstance(type) : null);
    }
}
