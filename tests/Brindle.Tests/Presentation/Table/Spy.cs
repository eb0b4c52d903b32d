using System.Reflection;

namespace Kestrova.Common.Tests.Presentation.Table;

/// <summary>Stands in for an interface: writes every call down, and answers as it is told.</summary>
public class Spy<T> : DispatchProxy where T : class
{
    public List<(string Name, object?[] Arguments)> Calls { get; } = [];

    public Func<MethodInfo, object?[], object?> Answer { get; set; } = static (_, _) => null;

    public T Object => (T)(object)this;

    public static Spy<T> Create() => (Spy<T>)(object)Create<T, Spy<T>>();

    public int Count(string name) => Calls.Count(call => call.Name == name);

    /// <summary>What the latest call of that name brought.</summary>
    public TArgument? Last<TArgument>(string name) => Calls.FindLast(call => call.Name == name) is { Arguments: [TArgument argument, ..] } ? argument : default;

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        Calls.Add((targetMethod!.Name, args!));
        return Answer(targetMethod, args!);
    }
}
