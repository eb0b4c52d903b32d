/*
 * Builds a fixed-height player card and fills it through setters. Build lays out the league icon,
 * flag, name, date and statistics overview, then adds the view to the card and hands it those
 * parts, so the setters need a view that came from Build. Name and date stay empty until set, and
 * the statistics are reached through StatisticsOverview.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A player's card that leads nowhere: who he is, his league, and how he plays.</summary>
public sealed class StaticProfileCardView : View
{
    public const float Height = 380;

    private const float IconSize = 124;
    private const float FlagSize = 60;
    private const float Inset = 44;

    private TextLabel _userName = null!;
    private TextLabel _registrationDate = null!;
    private LeagueIconView _leagueIcon = null!;
    private CountryView _country = null!;

    public PlayerStatisticsOverviewView StatisticsOverview { get; private set; } = null!;

    public static StaticProfileCardView Build(SceneObject parent)
    {
        var card = Kit.Card(parent);
        card.Transform.Center(Kit.ContentWidth, Height);
        // Repeats the size as a preferred size, so that a parent which arranges its children by
        // layout also gives the card its 380 of height.
        card.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, Height));
        var league = LeagueIconView.Build(card, IconSize);
        league.Transform.Place(new(0, 1), IconSize, IconSize, Inset, -Inset);
        var country = CountryView.Build(card, FlagSize);
        country.Transform.Place(new(1, 1), FlagSize, FlagSize, -Inset, -Inset);

        // The texts start at 44 + 124 + 36 = 204, clear of the icon, and end 44 + 60 + 24 = 128
        // from the right edge, clear of the flag; a larger icon or flag narrows them.
        const float left = Inset + IconSize + 36;
        const float right = Inset + FlagSize + 24;
        var name = Kit.Text(card, string.Empty, Kit.FontSize.Title, FontFace.Bold, align: HorizontalAlign.Left);
        name.Transform.Top(76, Inset, left, right);
        var date = Kit.Text(card, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk, align: HorizontalAlign.Left);
        // Starts at 44 + 80 = 124, just below the name, which takes 44 to 120.
        date.Transform.Top(48, Inset + 80, left, right);
        var overview = PlayerStatisticsOverviewView.Build(card);
        overview.Transform.Bottom(PlayerStatisticsOverviewView.Height, 32, 32, 32);
        return card.Add<StaticProfileCardView>(view =>
        {
            (view._userName, view._registrationDate, view._leagueIcon, view._country) = (name, date, league, country);
            view.StatisticsOverview = overview;
        });
    }

    public void SetUserName(string name) => _userName.Text = name;

    public void SetRegistrationDate(string registrationDate) => _registrationDate.Text = registrationDate;

    public void SetCountry(string country) => _country.SetImage(country);

    public void SetLeagueIcon(string path) => _leagueIcon.SetImage(path);

    public void SetLeagueTier(int tier) => _leagueIcon.SetTier(tier);
}
