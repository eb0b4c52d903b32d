using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Shows a short list with one view an item, under one parent. Views that are not needed any more wait there, hidden.</summary>
public abstract class BaseListAdapter<T, K> where T : Component
{
    private readonly Template<T> _viewRef;
    private readonly SceneObject _content;
    private readonly List<T> _viewInstances = [];
    private IReadOnlyList<K> _data = [];

    /// <summary>With preloaded set, views that already lie under the parent serve the first items.</summary>
    protected BaseListAdapter(Template<T> viewRef, Transform content, bool preloaded = false)
    {
        (_viewRef, _content) = (viewRef, content.Object);
        if (preloaded)
            _viewInstances.AddRange(_content.Children.Select(static child => child.Get<T>()).OfType<T>());
    }

    /// <summary>Told of the data before every refresh.</summary>
    public Action<IReadOnlyList<K>>? OnDataChangeListener { get; set; }

    /// <summary>Shows the list, which is kept and not copied.</summary>
    public void SetData(IReadOnlyList<K> newData)
    {
        _data = newData;
        Refresh();
    }

    public void NotifyDataSetChanged() => Refresh();

    public T GetViewForItem(int index)
    {
        if (index < _viewInstances.Count)
            return _viewInstances[index];
        var view = _viewRef.Create(_content);
        _viewInstances.Add(view);
        return view;
    }

    public void Refresh()
    {
        OnDataChangeListener?.Invoke(_data);
        for (var i = 0; i < _data.Count; i++)
        {
            var view = GetViewForItem(i);
            BindView(i, view, _data[i]);
            view.Object.SetActive(true);
        }

        for (var i = _data.Count; i < _viewInstances.Count; i++)
            _viewInstances[i].Object.SetActive(false);
    }

    protected virtual void BindView(int position, T view, K data)
    {
    }
}
