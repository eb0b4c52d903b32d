using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Keeps one view for each view model, and brings them in line with every new list of view models.</summary>
public class ViewModelViewDictionary<K, KView>(
    ViewModelViewDictionary<K, KView>.CreateViewEventHandler create,
    ViewModelViewDictionary<K, KView>.RefreshViewEventHandler refresh,
    ViewModelViewDictionary<K, KView>.OnRemoveViewEventHandler onRemove) : IEnumerable<K>
    where K : notnull
{
    private readonly Dictionary<K, KView> _views = [];
    private readonly List<K> _keys = [];

    public delegate KView CreateViewEventHandler(K key);

    public delegate void RefreshViewEventHandler(K key, KView view);

    public delegate void OnRemoveViewEventHandler(K key, KView view);

    public delegate bool RemoveFilter(K key);

    public int Count => _keys.Count;

    public Dictionary<K, KView> Entries => _views;

    /// <summary>The keys in the order in which they were last given.</summary>
    public List<K> Keys => _keys;

    [MaybeNull]
    public KView this[K key]
    {
        get => _views.GetValueOrDefault(key);
        set => _views[key] = value!;
    }

    [MaybeNull]
    public KView this[int position]
    {
        get => _views.GetValueOrDefault(_keys[position]);
        set => _views[_keys[position]] = value!;
    }

    public bool HasKey(K key) => _keys.Contains(key);

    /// <summary>
    /// Creates views for new keys, refreshes those whose look has changed and removes those whose key is gone.
    /// Tells whether the keys or their order changed.
    /// </summary>
    public bool Invalidate(IReadOnlyList<K> input)
    {
        var changed = !_keys.SequenceEqual(input);
        var known = new Dictionary<K, K>(_keys.Count);
        foreach (var key in _keys)
            known.TryAdd(key, key);

        foreach (var key in input)
        {
            if (!known.TryGetValue(key, out var last))
                _views.Add(key, create(key));
            else if (key is not IViewState<K> state || !state.IsViewStateEquals(last))
                refresh(key, _views[key]);
        }

        var kept = input.ToHashSet();
        foreach (var key in _keys.ToArray())
        {
            if (!kept.Contains(key))
                Remove(key);
        }

        K[] keys = [.. input];
        _keys.Clear();
        _keys.AddRange(keys);
        return changed;
    }

    public void Clear()
    {
        foreach (var key in _keys.ToArray())
            onRemove(key, _views[key]);
        _keys.Clear();
        _views.Clear();
    }

    /// <summary>Removes the keys that the filter picks. Tells whether there was any.</summary>
    public bool RemoveAll(RemoveFilter filter)
    {
        var before = _keys.Count;
        foreach (var key in _keys.ToArray())
        {
            if (!filter(key))
                continue;
            _keys.Remove(key);
            Remove(key);
        }

        return _keys.Count < before;
    }

    public IEnumerator<K> GetEnumerator() => _keys.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private void Remove(K key)
    {
        _views.Remove(key, out var view);
        onRemove(key, view!);
    }
}
