using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>An adapter over a list of its own: a screen's adapter only says how a holder is made and filled.</summary>
public abstract class RecyclerViewAdapter<V, D> : IRecyclerViewAdapter where V : ViewHolder
{
    private readonly List<D> _data = [];
    private readonly DataSource _onDataStateChanged = new();

    protected RecyclerViewAdapter()
    {
    }

    protected RecyclerViewAdapter(IEnumerable<D>? data) => SetData(data);

    /// <summary>Copies the items and has every list over this adapter show them.</summary>
    public void SetData(IEnumerable<D>? data)
    {
        D[] items = [.. data ?? []];
        _data.Clear();
        _data.AddRange(items);
        NotifyDataSetChagned();
    }

    public void NotifyDataSetChagned() => _onDataStateChanged.Accept();

    /// <summary>The adapter's own list; call <see cref="NotifyDataSetChagned"/> after changing it.</summary>
    public List<D> GetData() => _data;

    protected abstract V OnCreateViewHolder(Transform parent);

    protected abstract void OnBindViewHolder(V view, int index, D data);

    protected virtual void OnBindViewHolder(V view, int index, D data, object? args) => OnBindViewHolder(view, index, data);

    public virtual void BindViewHolder(ViewHolder holder, int index) => OnBindViewHolder((V)holder, index, _data[index]);

    public virtual void BindViewHolder(ViewHolder holder, int index, object? args) => OnBindViewHolder((V)holder, index, _data[index], args);

    public virtual ViewHolder CreateViewHolder(Transform parent) => OnCreateViewHolder(parent);

    public virtual int GetItemsCount() => _data.Count;

    public virtual IDisposable Subscribe(Action action) => _onDataStateChanged.Subscribe(action);

    protected static T CreateView<T>(Template<T> template, Transform parent) where T : Component => template.Create(parent.Object);
}
