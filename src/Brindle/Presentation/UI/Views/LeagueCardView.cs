/*
 * Extends the common competition card with a league's emblem and a line about the player's zone.
 * The inherited Build has to run first, because the two additions hang on the Emblem and Standing
 * it provides. Name and place go on to the inherited setters, icon and tier to the emblem.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The card of the player's league: its emblem, how long the season lasts, and where his place leads.</summary>
public sealed class LeagueCardView : CompetitionCardView
{
    private LeagueIconView _leagueIconView = null!;
    private TextLabel _userZoneText = null!;

    public static LeagueCardView Build(SceneObject parent)
    {
        var view = Build<LeagueCardView>(parent, StringId.LeagueJoinMessage);
        view._leagueIconView = LeagueIconView.Build(view.Emblem, 148);
        view._userZoneText = Kit.Text(view.Standing, string.Empty, 36, FontFace.Medium, Palette.Primary, HorizontalAlign.Left);
        // Begins at TextStart and leaves 232 free on the right.
        view._userZoneText.Transform.Bottom(56, 30, TextStart, 232);
        return view;
    }

    public void SetLeagueName(string name) => SetTitle(name);

    public void SetUserZoneText(string text) => _userZoneText.Text = text;

    public void SetUserPlace(string place) => SetPlace(place);

    public void SetLeagueIcon(string path) => _leagueIconView.SetImage(path);

    /// <summary>
    /// Tier 0 shows no number. The picture is set apart from it, so a change of league needs both
    /// calls.
    /// </summary>
    public void SetLeagueTier(int tier) => _leagueIconView.SetTier(tier);
}
