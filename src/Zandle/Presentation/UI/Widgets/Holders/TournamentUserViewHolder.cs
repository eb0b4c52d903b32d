/*
 * Shows one tournament entry in a row and passes clicks on with the entry bound last.
 */
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Holders;

/// <summary>A row of a tournament's list, which knows whom it shows.</summary>
public sealed class TournamentUserViewHolder(TournamentUserView view) : ViewHolder(view)
{
    private TournamentUserViewModel? _data;

    public Action<TournamentUserViewModel>? OnClickListener { get; set; }

    public void BindView(TournamentUserViewModel data, bool isOwner)
    {
        _data = data;
        view.SetData(data, isOwner);
        // The entry and the listener are read at the click, so either may change after binding.
        view.OnClickListener = _ => OnClick();
    }

    public void OnClick()
    {
        // Before the first bind there is nobody to report.
        if (_data is not null)
            OnClickListener?.Invoke(_data);
    }
}
