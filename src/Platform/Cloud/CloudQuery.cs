using System.Collections.Immutable;

namespace Kestrova.Platform.Cloud;

/// <summary>Which documents of a collection are wanted, in which order. Dots in a field path reach into nested maps.</summary>
public sealed record CloudQuery(string Collection)
{
    public ImmutableList<CloudFilter> Filters { get; init; } = [];

    public ImmutableList<CloudOrder> Orders { get; init; } = [];

    public int? Limit { get; init; }

    public CloudQuery Where(string path, CloudOperator operation, object? value) =>
        this with { Filters = Filters.Add(new CloudFilter(path, operation, value)) };

    public CloudQuery OrderBy(string path, bool descending = false) =>
        this with { Orders = Orders.Add(new CloudOrder(path, descending)) };
}

/// <summary>A condition that a document's field has to meet.</summary>
public sealed record CloudFilter(string Path, CloudOperator Operation, object? Value);

/// <summary>One sorting key.</summary>
public sealed record CloudOrder(string Path, bool Descending);

/// <summary>How a field is compared.</summary>
public enum CloudOperator
{
    Equal,
    NotEqual,
    Less,
    LessOrEqual,
    Greater,
    GreaterOrEqual,
    In,
}
