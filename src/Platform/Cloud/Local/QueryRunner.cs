/*
 * Applies a query to documents in memory: filters first, then drops documents that lack a field to
 * sort by, sorts the rest and cuts to the limit last, so that the limit keeps the first documents
 * in order. Sorting and field comparison both rely on CloudValues.
 */
namespace Kestrova.Platform.Cloud.Local;

/// <summary>Filters, sorts and cuts documents as the hosted database does: a document without a field never matches on it.</summary>
internal static class QueryRunner
{
    public static List<CloudDocument> Run(CloudQuery query, IReadOnlyDictionary<string, CloudDocument> documents)
    {
        // Written fields are normalized in the same way, so both sides of a comparison have like
        // types. The list cast for In filters in Matches depends on this step.
        var filters = query.Filters.ConvertAll(each => each with { Value = CloudValues.Normalize(each.Value) });
        var orders = OrdersOf(query);
        var found = documents.Values
            .Where(document => filters.TrueForAll(filter => Matches(document, filter)))
            .Where(document => orders.TrueForAll(order => document.Fields.TryFind(order.Path, out _)))
            .ToList();
        found.Sort((left, right) => Compare(left, right, orders));
        return query.Limit is { } limit && limit < found.Count ? found[..limit] : found;
    }

    /// <summary>A range without an order is delivered in the order of its field.</summary>
    private static List<CloudOrder> OrdersOf(CloudQuery query)
    {
        if (!query.Orders.IsEmpty)
            return [.. query.Orders];
        // The first filter other than Equal or In decides, NotEqual included: a lone "score
        // greater than 10" sorts by score, ascending.
        var range = query.Filters.Find(each => each.Operation is not (CloudOperator.Equal or CloudOperator.In));
        return range is null ? [] : [new CloudOrder(range.Path, Descending: false)];
    }

    private static bool Matches(CloudDocument document, CloudFilter filter)
    {
        if (!document.Fields.TryFind(filter.Path, out var value))
            return false;
        if (filter.Operation == CloudOperator.In)
            return ((List<object?>)filter.Value!).Exists(each => CloudValues.Compare(value, each) == 0);

        var order = CloudValues.Compare(value, filter.Value);
        // Equality is decided before comparability is tested, so a range matches only values of a
        // comparable type, while NotEqual has no such test but passes over null.
        return filter.Operation switch
        {
            CloudOperator.Equal => order == 0,
            CloudOperator.NotEqual => order != 0 && value is not null,
            _ when !CloudValues.AreComparable(value, filter.Value) => false,
            CloudOperator.Less => order < 0,
            CloudOperator.LessOrEqual => order <= 0,
            CloudOperator.Greater => order > 0,
            _ => order >= 0,
        };
    }

    private static int Compare(CloudDocument left, CloudDocument right, List<CloudOrder> orders)
    {
        foreach (var (path, descending) in orders)
        {
            // The results of both lookups can be ignored, because Run has already dropped
            // documents without this field.
            left.Fields.TryFind(path, out var leftValue);
            right.Fields.TryFind(path, out var rightValue);
            var order = CloudValues.Compare(leftValue, rightValue);
            if (order != 0)
                return descending ? -order : order;
        }

        // Equal documents are ordered by id, which makes the result independent of the input's
        // order. The id follows the direction of the last order: with equal scores, descending,
        // "b" comes before "a".
        var ids = string.CompareOrdinal(left.Id, right.Id);
        return orders is [.., { Descending: true }] ? -ids : ids;
    }
}
