using Kestrova.Common.Presentation.UI.Views.Recyclers;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Fills a list of players, and knows which row is the player's own.</summary>
public abstract class RankingAdapter<V, D>(Func<D, string> getUserId) : RecyclerViewAdapter<V, D> where V : ViewHolder
{
    private string _myUserId = string.Empty;

    /// <summary>Where the player's own row is; -1 when there is none.</summary>
    public int MyUserIndex { get; private set; } = -1;

    public Action<D>? OnClickListener { get; set; }

    public void SetData(string myUserId, List<D> data)
    {
        _myUserId = myUserId;
        MyUserIndex = data.FindIndex(IsMine);
        SetData(data);
    }

    protected bool IsMine(D data) => getUserId(data) == _myUserId;
}
