/*
 * Lays out the profile editor as two cards, one for name and avatar and one for the country, with
 * the account and save buttons below. Positions are absolute: each card's top is added up from
 * constants, so a change to one height moves what follows. Everything editable hangs under
 * _content, which lets the scene hide it as one while the profile loads.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class EditMyProfileScene
{
    private const int LongestName = 30;
    private const float Inset = 36;
    private const float FieldHeight = 116;
    private const float CaptionHeight = 56;
    private const float AvatarSize = 172;
    private const float CountrySize = 124;
    private const float Gap = 32;
    /// <summary>
    /// Adds up the card from top to bottom: 36 + 116 + 24 + 56 + 344 + 40 = 616, plus the row
    /// item's own gap between the two avatar rows. That gap is another constant than Gap here,
    /// which parts the cards.
    /// </summary>
    private const float PersonHeight = Inset + FieldHeight + 24 + CaptionHeight + 2 * AvatarSize + ResourcesRowItemView.Gap + 40;
    /// <summary>
    /// The same sum without a name field: 28 + 56 + 248 + 40 = 372, plus the gap between the two
    /// rows.
    /// </summary>
    private const float CountryHeight = 28 + CaptionHeight + 2 * CountrySize + ResourcesRowItemView.Gap + 40;

    private AbstractButton _btnBack = null!;
    private AbstractButton _btnSave = null!;
    private AbstractButton _btnLoginFB = null!;
    private AbstractButton _btnLogoutFB = null!;
    private TextField _inputName = null!;
    private ListView _avatarsRecycler = null!;
    private ListView _countriesRecycler = null!;
    private Template<ResourcesRowItemView> _avatarViewRef = null!;
    private Template<ResourcesRowItemView> _countryViewRef = null!;
    private IndeterminateProgressBar _loadingIndicator = null!;
    private IndeterminateProgressBar _savingIndicator = null!;
    private SceneObject _content = null!;
    private SceneObject _facebookLocker = null!;

    public static void Register() => SceneRegistry.Register<EditMyProfileScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var page = Kit.Column(AddFadingContent());
        var header = Kit.Header(page, StringId.ProfileEditTitle);
        _btnBack = Kit.HeaderButton(header, Icons.Back, 0);
        // A child of the page and not of _content, or it would vanish with the content it stands
        // in for.
        _loadingIndicator = Kit.Spinner(page);

        _content = new SceneObject("Editor", page);
        _content.Transform.Fill(top: Kit.HeaderHeight);
        BuildPerson();
        BuildCountry();
        BuildActions();
    }

    private void BuildPerson()
    {
        var card = Kit.Card(_content);
        card.Transform.Top(PersonHeight, 8);
        _inputName = Kit.TextField(card, StringId.NameInput);
        _inputName.MaxLength = LongestName;
        _inputName.Transform.Top(FieldHeight, Inset, Inset, Inset);
        _avatarViewRef = ResourcesRowItemView.Avatars(AvatarSize);
        _avatarsRecycler = BuildChoices(card, StringId.ProfileAvatarTitle, Inset + FieldHeight + 24, AvatarSize);

        // Made last so that it lies over the field and the avatars. It catches the pointer, so a
        // linked player sees them dimmed through it but cannot change them.
        var locker = Kit.Surface(card, Palette.Card.WithAlpha(0.72f), Kit.CardRadius, "FacebookLocker");
        locker.CatchesPointer = true;
        _facebookLocker = locker.Object;
        Kit.Label(_facebookLocker, StringId.ProfileFacebookText).Transform.Place(new(1, 1), 120, 60, -Inset, -(Inset + FieldHeight + 20));
    }

    private void BuildCountry()
    {
        var card = Kit.Card(_content);
        // Starts below the first card: its margin of 8, its height, then Gap.
        card.Transform.Top(CountryHeight, 8 + PersonHeight + Gap);
        _countryViewRef = ResourcesRowItemView.Countries(CountrySize);
        _countriesRecycler = BuildChoices(card, StringId.ProfileCountryTitle, 28, CountrySize, spacing: 22);
    }

    private void BuildActions()
    {
        // Sums both cards, their gap and margins, so the account buttons follow if either card
        // changes height.
        const float top = 8 + PersonHeight + Gap + CountryHeight + 24;
        _btnLoginFB = Kit.TextButton(_content, StringId.LoginFacebookButton);
        _btnLoginFB.Transform.Top(110, top, 92, 92);
        _btnLogoutFB = Kit.TextButton(_content, StringId.ProfileFacebookOffButton);
        // The same place as the login button on purpose: SetFacebookLinked shows one and hides the
        // other.
        _btnLogoutFB.Transform.Top(110, top, 92, 92);
        _btnSave = Kit.PrimaryButton(_content, StringId.ProfileSaveButton);
        _btnSave.Transform.Bottom(150, 60, 92, 92);
        _savingIndicator = Kit.Spinner(_content);
        // Centred where the save button is: 87 + 96 / 2 = 135 from the bottom, as is 60 + 150 / 2.
        // The spinner thus takes the button's place while saving.
        _savingIndicator.Transform.Place(new(0.5f, 0), 96, 96, 0, 87);
    }

    /// <summary>A grid of two rows that is moved sideways.</summary>
    private static ListView BuildChoices(SceneObject card, StringId title, float top, float diameter, float spacing = 14)
    {
        // Caption and list are both placed from the given top, the list one CaptionHeight lower.
        // For avatars top is 36 + 116 + 24 = 176, so the list begins at 232.
        var caption = Kit.Text(card, title, Kit.FontSize.Caption, FontFace.Medium, Palette.MutedInk, HorizontalAlign.Left);
        caption.Transform.Top(CaptionHeight, top, Inset + 8, Inset);
        var list = Kit.List(card, ResourcesRowItemView.HeightOf(diameter), spacing, diameter);
        (list.Horizontal, list.Vertical) = (true, false);
        list.Object.Get<ListViewParams>()!.Padding = new(Inset - 8, 0, Inset - 8);
        // Sixteen units higher than its items; that has to stay within the 40 left at the foot of
        // the card heights.
        list.Transform.Top(ResourcesRowItemView.HeightOf(diameter) + 16, top + CaptionHeight);
        return list;
    }
}
