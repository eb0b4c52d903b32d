using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>The data side of a recycling list: it makes the holders and fills them with items.</summary>
public interface IRecyclerViewAdapter
{
    int GetItemsCount();

    /// <summary>Calls the action on every change of the data, and at once when there has been one.</summary>
    IDisposable Subscribe(Action action);

    void BindViewHolder(ViewHolder holder, int index);

    ViewHolder CreateViewHolder(Transform parent);
}
