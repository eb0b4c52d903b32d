/*
 * Builds a scrolling list of switches and action buttons, grouped under headings, with a spinner
 * in the same place. Build calls BuildGame, BuildAccount and BuildAds, each of which appends its
 * group to the list and keeps the controls in fields. Two containers are left empty for rows that
 * adapters add later. The texts are plain strings instead of localised ones.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class InternalSettingsDialogScene
{
    private const float ListHeight = 1240;
    /// <summary>
    /// Shared by the scroll list, the choices and the headings, so that their widths agree.
    /// </summary>
    private const float RowWidth = 760;

    /// <summary>
    /// Makes rows for the cloud hosts as well as the ad networks, so a change to it shows in both
    /// lists. The text starts empty because it isn't known when the row is built.
    /// </summary>
    private readonly Template<SelectableButtonView> _adNetworkViewRef = new(static parent => Choice(parent, string.Empty));

    private AbstractButton _btnClose = null!;
    private AbstractButton _btnShowInter = null!;
    private AbstractButton _btnShowRewarded = null!;
    private AbstractButton _btnGetOneMillionChips = null!;
    private AbstractButton _btnGetOneJackpotTicket = null!;
    private AbstractButton _btnSpendAllCurrencies = null!;
    private AbstractButton _btnDisableAllNetworks = null!;
    private AbstractButton _btnEnableAllNetworks = null!;
    private AbstractButton _btnDeleteAccount = null!;
    private SelectableButtonView _btnPlayFabRandomMode = null!;
    private SelectableButtonView _btnIgnorePlayFabMode = null!;
    private SelectableButtonView _btnAdTestMode = null!;
    private SelectableButtonView _btnAdLogging = null!;
    private SelectableButtonView _btnFastGameMode = null!;
    private SelectableButtonView _btnGameLogging = null!;
    private Transform _containerCloudHosts = null!;
    private Transform _containerAdNetworks = null!;
    private SceneObject _contentView = null!;
    private SceneObject _loaderView = null!;

    public static void Register() => SceneRegistry.Register<InternalSettingsDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, "Internal settings");

        var place = new SceneObject("Place", card);
        // The size is fixed, so the card stays as it is when the spinner gives way to the list and
        // however many rows the adapters add.
        place.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth - 120, ListHeight));
        var list = Kit.Scroll(place, spacing: 20, width: RowWidth);
        list.Transform.Fill();
        // List and spinner are siblings in one place. SetContentState can therefore switch either
        // off without touching the other.
        _contentView = list.Object;
        _loaderView = Kit.Spinner(place).Object;
        // The order of these calls is the order of the groups in the list.
        BuildGame(list.Content.Object);
        BuildAccount(list.Content.Object);
        BuildAds(list.Content.Object);

        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private void BuildGame(SceneObject list)
    {
        Heading(list, "Game");
        _btnFastGameMode = Choice(list, "Fast game");
        _btnGameLogging = Choice(list, "Log the game");
    }

    private void BuildAccount(SceneObject list)
    {
        Heading(list, "Server, from the next sign-in on");
        // Placed between the heading and the switches now, so that the hosts appear here even
        // though they arrive later.
        _containerCloudHosts = Container(list);
        _btnPlayFabRandomMode = Choice(list, "Sign in as somebody new");
        _btnIgnorePlayFabMode = Choice(list, "Leave out the old account");

        Heading(list, "Account");
        _btnGetOneJackpotTicket = Kit.SecondaryButton(list, "Draw a ticket");
        _btnGetOneMillionChips = Kit.SecondaryButton(list, "Play the jackpot");
        _btnSpendAllCurrencies = Kit.SecondaryButton(list, "Spend everything");
        _btnDeleteAccount = Kit.DangerButton(list, "Delete account and quit");
    }

    private void BuildAds(SceneObject list)
    {
        Heading(list, "Ads");
        _btnAdTestMode = Choice(list, "Ads for every player");
        _btnAdLogging = Choice(list, "Log ads");
        _btnShowInter = Kit.SecondaryButton(list, "Show an ad between rounds");
        _btnShowRewarded = Kit.SecondaryButton(list, "Show an ad with a reward");

        Heading(list, "Ad networks");
        // Stands ahead of the two buttons for all networks, which therefore stay below the rows
        // however many there are.
        _containerAdNetworks = Container(list);
        _btnEnableAllNetworks = Kit.SecondaryButton(list, "Switch all on");
        _btnDisableAllNetworks = Kit.SecondaryButton(list, "Switch all off");
    }

    /// <summary>
    /// Makes a switch that only displays its state: a click doesn't select it here, SetSelected
    /// does.
    /// </summary>
    private static SelectableButtonView Choice(SceneObject parent, string text)
    {
        var view = Kit.SelectableButton(parent, text);
        // Relies on Kit.SelectableButton having put a LayoutElement on the object; without one
        // this line throws.
        view.Object.Get<LayoutElement>()!.PreferredSize = new(RowWidth, 96);
        return view;
    }

    /// <summary>
    /// Makes an empty column for an adapter to fill. It is given no height, since the number of
    /// rows isn't known yet.
    /// </summary>
    private static Transform Container(SceneObject list)
    {
        var container = new SceneObject("Container", list);
        container.Add<ColumnLayout>(static column => column.Spacing = 20);
        container.Add<ContentFitter>();
        return container.Transform;
    }

    private static void Heading(SceneObject list, string text)
    {
        var label = Kit.Text(list, text, Kit.FontSize.Caption, FontFace.Medium, Palette.Primary);
        // Here the element is added, not fetched as in Choice, because the label is made by plain
        // Kit.Text.
        label.Object.Add<LayoutElement>(static element => element.PreferredSize = new(RowWidth, 60));
    }
}
