namespace Kestrova.Nimbal.Core.Extentions;

/// <summary>Small searches over lists of records.</summary>
public static class CollectionsExtentions
{
    /// <summary>The first match; none is an empty optional, not a default record.</summary>
    public static T? FindNullable<T>(this IEnumerable<T> sequence, Func<T, bool> predicate) where T : struct
    {
        foreach (var item in sequence)
        {
            if (predicate(item))
                return item;
        }

        return null;
    }

    public static T GetLast<T>(this IReadOnlyList<T> list) => list[list.Count - 1];

    public static T GetRandomElement<T>(this IReadOnlyList<T> list) => list[Random.Shared.Next(list.Count)];
}
