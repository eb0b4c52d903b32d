/*
 * Fills a place in the ranking with a player's avatar, name, score and position, or marks it empty
 * when there is no player.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface ILaurelAvatarViewBinder
{
    void Bind(LaurelAvatarView view, TournamentPlayerViewModel? data);
}

/// <summary>Puts a wreath around whoever has won it.</summary>
public sealed class LaurelAvatarViewBinder : ILaurelAvatarViewBinder
{
    public static ILaurelAvatarViewBinder Default => field ??= new LaurelAvatarViewBinder();

    public void Bind(LaurelAvatarView view, TournamentPlayerViewModel? data)
    {
        // Called for both cases, so that a place once emptied is turned back when a player
        // arrives.
        view.SetEmpty(data is null);
        if (data is null)
            return;

        view.SetAvatar(data.Avatar);
        view.SetName(data.Name);
        view.SetScore(data.Score.ToReadableNumber());
        view.SetPosition(data.Position.ToReadableNumber());
        // Reached only with a player; the empty case returns earlier and leaves the object's
        // active state alone.
        view.Object.SetActive(true);
    }
}
