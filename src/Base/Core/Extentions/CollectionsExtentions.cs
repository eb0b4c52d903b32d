using System.Diagnostics.CodeAnalysis;
using Kestrova.Core.Logs;

namespace Kestrova.Core.Extentions;

/// <summary>True keeps the item.</summary>
public delegate bool FilterFunc<in T>(T item);

public delegate T MapperFunc<in I, out T>(I item);

/// <summary>Small operations on collections that accept missing ones.</summary>
public static class CollectionsExtentions
{
    public static T Get<T>(this IReadOnlyList<T>? list, int index, T defaultValue) =>
        list is not null && index >= 0 && index < list.Count ? list[index] : defaultValue;

    public static T Get<T>(this IReadOnlySet<T>? set, int index, T defaultValue) =>
        set is not null && index >= 0 && index < set.Count ? set.ElementAt(index) : defaultValue;

    public static V Get<K, V>(this IReadOnlyDictionary<K, V>? dictionary, K key, V defaultValue) =>
        dictionary is not null && dictionary.TryGetValue(key, out var value) ? value : defaultValue;

    public static T GetFirst<T>(this IReadOnlyList<T>? list, T defaultValue) => list.Get(0, defaultValue);

    public static T GetLast<T>(this IReadOnlyList<T>? list, T defaultValue) => list.Get(list.Size() - 1, defaultValue);

    public static int Size<T>(this IReadOnlyCollection<T>? collection) => collection?.Count ?? 0;

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? collection) => collection is null || collection.Count == 0;

    public static bool IsNotNullAndNotEmpty<T>([NotNullWhen(true)] this IReadOnlyCollection<T>? collection) => !collection.IsNullOrEmpty();

    public static bool IsSingle<T>([NotNullWhen(true)] this IReadOnlyCollection<T>? collection) => collection is { Count: 1 };

    public static bool IsNotNull<T>([NotNullWhen(true)] this T? value) => value is not null;

    public static List<T> Copy<T>(this IReadOnlyList<T>? list) => [.. list ?? []];

    public static HashSet<T> Copy<T>(this IReadOnlySet<T>? set) => set is null ? [] : [.. set];

    public static Dictionary<K, V> Copy<K, V>(this IReadOnlyDictionary<K, V>? dictionary) where K : notnull =>
        dictionary is null ? [] : new(dictionary);

    /// <summary>A clone of every item that is there.</summary>
    public static List<T> CloneCollection<T>(this IReadOnlyCollection<T>? collection) where T : ICloneable =>
        collection is null ? [] : [.. collection.Where(item => item is not null).Select(item => (T)item.Clone())];

    public static List<T> With<T>(this IReadOnlyList<T>? list, T value) => [.. list ?? [], value];

    public static List<T> With<T>(this IReadOnlyList<T>? list, IReadOnlyList<T> list2) => [.. list ?? [], .. list2];

    public static List<T> Reversed<T>(this IReadOnlyList<T>? list)
    {
        var copy = list.Copy();
        copy.Reverse();
        return copy;
    }

    /// <summary>A sorted copy.</summary>
    public static List<T> Sorted<T>(this IReadOnlyList<T>? list)
    {
        var copy = list.Copy();
        copy.Sort();
        return copy;
    }

    /// <summary>Sorts the list itself.</summary>
    public static List<T> Sorted<T>(this List<T> list, Comparison<T> comparison)
    {
        list.Sort(comparison);
        return list;
    }

    public static List<T> Filter<T>(this IReadOnlyCollection<T> collection, FilterFunc<T> filterFunc) =>
        [.. collection.Where(item => filterFunc(item))];

    public static List<T> MapTo<I, T>(this IReadOnlyCollection<I>? collection, MapperFunc<I, T> mapper) =>
        [.. (collection ?? []).Select(item => mapper(item))];

    /// <summary>The items that the other list contains too, duplicates kept.</summary>
    public static List<T> Intersect<T>(this IReadOnlyList<T>? list, IReadOnlyList<T>? other) =>
        list is null || other is null ? [] : [.. list.Where(other.Contains)];

    /// <summary>A copy from which each item of the other list has taken one equal item.</summary>
    public static List<T> Subtract<T>(this IReadOnlyList<T> list, IReadOnlyList<T> other)
    {
        var rest = list.Copy();
        rest.Erase(other);
        return rest;
    }

    /// <summary>An item picked at random; the type's default when there is none.</summary>
    public static T? GetRandomElement<T>(this IReadOnlyCollection<T> collection) =>
        collection.Count == 0 ? default : collection.ElementAt(Random.Shared.Next(collection.Count));

    /// <summary>Up to <paramref name="count"/> items picked at random, no position twice.</summary>
    public static List<T> GetRandomElements<T>(this IReadOnlyCollection<T> collection, int count)
    {
        var pool = collection.ToArray();
        Random.Shared.Shuffle(pool);
        return [.. pool.Take(count)];
    }

    /// <summary>The items' texts as quoted SQL literals.</summary>
    public static string SqlQuery<T>(this IReadOnlyCollection<T>? items, string separator) =>
        string.Join(separator, (items ?? []).Select(item => $"'{item?.ToString()?.Replace("'", "''")}'"));

    /// <summary>The query arguments of the address; an argument without "=" has no value, and the last of equal names holds.</summary>
    public static Dictionary<string, string?> Args(this Uri? uri)
    {
        var args = new Dictionary<string, string?>();
        if (uri is null || uri.ToString().Length == 0)
            return args;

        try
        {
            foreach (var piece in Uri.UnescapeDataString(uri.Query).Split('&'))
            {
                var parts = piece.Replace("?", "").Split('=');
                if (parts[0].Length > 0)
                    args[parts[0]] = parts.Length > 1 ? parts[1] : null;
            }

            return args;
        }
        catch (InvalidOperationException exception)
        {
            // A relative address has no query part.
            Log.PublicInfo(exception.Message);
            return [];
        }
    }

    public static int MaxItem(this IReadOnlyCollection<int> collection) => collection.Aggregate(int.MinValue, Math.Max);

    public static float MaxItem(this IReadOnlyCollection<float> collection) => collection.Aggregate(float.MinValue, Math.Max);

    /// <summary>The sum, which wraps around instead of failing.</summary>
    public static int Sum(this IReadOnlyCollection<int>? collection) => (collection ?? []).Aggregate(0, (sum, item) => unchecked(sum + item));

    public static float Sum(this IReadOnlyCollection<float>? collection) => (collection ?? []).Aggregate(0f, (sum, item) => sum + item);

    public static double Sum(this IReadOnlyCollection<double>? collection) => (collection ?? []).Aggregate(0d, (sum, item) => sum + item);

    /// <summary>The greatest item, the first of equal ones.</summary>
    public static T FindMax<T>(this IReadOnlyList<T>? list, T defaultValue) =>
        list.IsNullOrEmpty() ? defaultValue : list.Aggregate((max, item) => Comparer<T>.Default.Compare(item, max) > 0 ? item : max);

    public static int CountOf<T>(this IReadOnlyList<T> list, T value) => list.Count(item => EqualityComparer<T>.Default.Equals(item, value));

    public static bool ContainsAll<T>(this IReadOnlyList<T>? list, T[]? array) =>
        array.IsNullOrEmpty() || list.IsNullOrEmpty() || (list.Count >= array.Length && array.All(list.Contains));

    public static bool IsSame<T>(this IReadOnlyList<T> list, IReadOnlyList<T> other) => list.SequenceEqual(other);

    /// <summary>Adds to the list itself.</summary>
    [return: NotNullIfNotNull(nameof(list))]
    public static List<T>? Append<T>(this List<T>? list, T value)
    {
        list?.Add(value);
        return list;
    }

    [return: NotNullIfNotNull(nameof(dictionary))]
    public static Dictionary<K, V>? Set<K, V>(this Dictionary<K, V>? dictionary, K key, V value) where K : notnull
    {
        if (dictionary is not null)
            dictionary[key] = value;

        return dictionary;
    }

    /// <summary>Makes the list hold the other's items instead of its own.</summary>
    public static void Replace<T>(this List<T> list, IReadOnlyCollection<T> other)
    {
        T[] items = [.. other]; // the other may be the list itself
        list.Clear();
        list.AddRange(items);
    }

    /// <summary>Puts each item in the place of the first equal one, or at the end.</summary>
    public static void AddOrReplace<T>(this List<T> list, IReadOnlyCollection<T> items)
    {
        foreach (var item in items)
        {
            var index = list.IndexOf(item);
            if (index < 0)
                list.Add(item);
            else
                list[index] = item;
        }
    }

    /// <summary>Removes one equal item for each item of the other list.</summary>
    public static void Erase<T>(this List<T>? list, IReadOnlyList<T>? other)
    {
        if (list.IsNullOrEmpty() || other.IsNullOrEmpty())
            return;

        foreach (var item in other.ToArray())
            list.Remove(item);
    }

    /// <summary>Shuffles the list itself so that every item leaves its place.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (var last = list.Count - 1; last > 0; last--)
        {
            var other = Random.Shared.Next(last);
            (list[other], list[last]) = (list[last], list[other]);
        }
    }

    public static void Iterate(this int count, Action<int>? action)
    {
        for (var index = 0; action is not null && index < count; index++)
            action(index);
    }

    public static IReadOnlyCollection<T> Iterate<T>(this IReadOnlyCollection<T> collection, Action<T> action)
    {
        foreach (var item in collection)
            action(item);

        return collection;
    }

    public static IReadOnlyCollection<T> Iterate<T>(this IReadOnlyCollection<T> collection, Action<int, T> action)
    {
        var index = 0;
        foreach (var item in collection)
            action(index++, item);

        return collection;
    }
}
