/*
 * Lays out the player's own card: avatar with flag on the left, name and registration date beside
 * it, an edit sign on the right and the statistics along the bottom. Build makes the parts first
 * and then turns the whole card into one button, storing the parts in the view on the way. Texts
 * and pictures start out blank and come in through the setters, while the figures go straight to
 * StatisticsOverview.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The player's own card: who he is to others, and how he plays. A tap leads to changing it.</summary>
public sealed class PlayerProfileCardView : ContentCardView
{
    public const float Height = 452;

    private const float AvatarSize = 196;
    private const float FlagSize = 60;
    private const float Inset = 44;

    private AvatarView _playerAvatar = null!;
    private CountryView _playerCountry = null!;
    private TextLabel _playerName = null!;
    private TextLabel _playerRegistrationDate = null!;

    public PlayerStatisticsOverviewView StatisticsOverview { get; private set; } = null!;

    public static PlayerProfileCardView Build(SceneObject parent)
    {
        var card = Kit.Card(parent);
        card.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, Height));
        var avatar = AvatarView.Build(card, AvatarSize);
        avatar.Transform.Place(new(0, 1), AvatarSize, AvatarSize, Inset, -Inset);
        var country = CountryView.Build(avatar.Object, FlagSize);
        country.Transform.Place(new(1, 0), FlagSize, FlagSize, -4, 4);

        // Text begins at 44 + 196 + 36 = 276, just past the avatar.
        const float left = Inset + AvatarSize + 36;
        // Keeps 44 + 96 = 140 free on the right; the edit sign needs 44 + 84 = 128 of it, so long
        // names stop 12 short of the sign.
        const float right = Inset + 96;
        var name = Kit.Text(card, string.Empty, Kit.FontSize.Title, FontFace.Bold, align: HorizontalAlign.Left);
        name.Transform.Top(76, Inset + 30, left, right);
        var date = Kit.Text(card, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk, align: HorizontalAlign.Left);
        date.Transform.Top(48, Inset + 112, left, right);
        var edit = Kit.Surface(card, Palette.PrimarySoft, name: "Edit");
        // Its top is 44 + 56 = 100 down, so its middle is at 142, level with the avatar's middle
        // at 44 + 98. It is a picture with no action of its own here: the tap belongs to the card.
        edit.Transform.Place(new(1, 1), 84, 84, -Inset, -Inset - 56);
        Kit.Icon(edit.Object, Icons.Pencil, 44, Palette.Primary).Transform.Center(44, 44);

        var overview = PlayerStatisticsOverviewView.Build(card);
        // Begins 452 - 32 - 148 = 272 from the top, 32 below the end of the avatar at 240. A
        // change to either height or to the avatar shifts that gap.
        overview.Transform.Bottom(PlayerStatisticsOverviewView.Height, 32, 32, 32);
        return Kit.Tappable<PlayerProfileCardView>(card, card, view =>
        {
            view.SelfButton!.PressedScale = 0.98f;
            (view._playerAvatar, view._playerCountry, view._playerName, view._playerRegistrationDate) = (avatar, country, name, date);
            view.StatisticsOverview = overview;
        });
    }

    public void SetPlayerAvatar(string avatar) => _playerAvatar.SetImage(avatar);

    public void SetPlayerCountry(string country) => _playerCountry.SetImage(country);

    public void SetPlayerName(string name) => _playerName.Text = name;

    public void SetPlayerRegistrationDate(string registrationDate) => _playerRegistrationDate.Text = registrationDate;
}
