/*
 * Lays out a mini game card: emblem on the left, title and prizes in the middle, and at the right
 * a place for the invitation, the countdown or a spinner. The named builders differ only in
 * picture, title and action, and all go through Build, which hands the parts to the view's fields.
 * The other methods of the class only fill these parts or switch them on and off. SetTimer changes
 * no state by itself: the caller shows the countdown, and when it ends the card turns interactable
 * and the invitation takes its place.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class MiniGameShopCardView
{
    public const float Height = 196;

    private const float Inset = 24;
    /// <summary>
    /// The emblem fills the height between the insets: 196 - 2 * 24 = 148.
    /// </summary>
    private const float EmblemSize = Height - 2 * Inset;
    /// <summary>
    /// An inset before the emblem, one after it and 8 more: 148 + 48 + 8 = 204.
    /// </summary>
    private const float TextStart = EmblemSize + 2 * Inset + 8;
    private const float ActionWidth = 236;
    private const float ActionHeight = 88;

    private TextLabel _gameName = null!;
    private SceneObject _prize = null!;
    private ImageView _prizeIcon = null!;
    private TextLabel _prizeAmount = null!;
    private SceneObject _extraPrize = null!;
    private ImageView _extraPrizeIcon = null!;
    private TextLabel _extraPrizeAmount = null!;
    private TimerView _timer = null!;
    private TextLabel _callToAction = null!;
    /// <summary>
    /// The available and not available parts lie inside the idle one, so playing covers both and
    /// leaves their own switches as they were. Neither of the two turns the other off; whoever
    /// changes one must set the other as well.
    /// </summary>
    private SceneObject _availableState = null!;
    private SceneObject _notAvailableState = null!;
    private SceneObject _playingState = null!;
    private SceneObject _idleState = null!;
    private IndeterminateProgressBar _progressBar = null!;

    public static MiniGameShopCardView BuildFreeChips(SceneObject parent, float width = Kit.ContentWidth) =>
        Build(parent, "Sprites/ChipsMany", StringId.FreeChipsTitle, StringId.GetButton, width);

    public static MiniGameShopCardView BuildJackpot(SceneObject parent, float width = Kit.ContentWidth) =>
        Build(parent, "Brindle/MiniGames/Jackpot", StringId.JackpotTitle, StringId.PlayButton, width);

    public static MiniGameShopCardView BuildAdGame(SceneObject parent, float width = Kit.ContentWidth) =>
        Build(parent, "Brindle/MiniGames/Cards", StringId.CardsTitle, StringId.WatchButton, width);

    /// <summary>Until it is bound it shows no prize, and invites.</summary>
    public static MiniGameShopCardView Build(SceneObject parent, string picture, KitText title, KitText action, float width = Kit.ContentWidth)
    {
        var card = Kit.Card(parent);
        card.Transform.Center(width, Height);
        card.Add<LayoutElement>(element => element.PreferredSize = new(width, Height));
        var emblem = Kit.Surface(card, Palette.RewardSoft, 32, "Emblem");
        emblem.Transform.Place(new(0, 0.5f), EmblemSize, EmblemSize, Inset);
        Kit.Drawing(emblem.Object, picture, EmblemSize - 24);

        var texts = new SceneObject("Texts", card);
        // The right side keeps 236 + 2 * 24 = 284 free for the action, so a card 900 wide would
        // leave 900 - 204 - 284 = 412 for the texts.
        texts.Transform.Fill(TextStart, Inset, ActionWidth + 2 * Inset, Inset);
        texts.Add<ColumnLayout>(static column => (column.Spacing, column.StretchAcross, column.Alignment) = (10, true, new(0, 0.5f)));
        var name = Kit.Text(texts, title, face: FontFace.Bold, align: HorizontalAlign.Left);
        var prizes = new SceneObject("Prizes", texts);
        prizes.Add<RowLayout>(static row => (row.Spacing, row.Alignment) = (28, new(0, 0.5f)));
        // A fixed height keeps the title in its place whether or not prizes are shown.
        prizes.Add<LayoutElement>(static element => element.PreferredSize = new(-1, 52));
        var (prize, prizeIcon, prizeAmount) = BuildPrize(prizes);
        var (extra, extraIcon, extraAmount) = BuildPrize(prizes);

        var place = new SceneObject("Action", card);
        place.Transform.Place(new(1, 0.5f), ActionWidth, ActionHeight, -Inset);
        var idle = new SceneObject("Idle", place);
        var available = Kit.Surface(idle, Palette.PrimarySoft, name: "Available").Object;
        var callToAction = Kit.Text(available, action, face: FontFace.Medium, color: Palette.Primary);
        callToAction.Transform.Fill(20, 0, 20);
        var notAvailable = new SceneObject("NotAvailable", idle);
        Kit.Icon(notAvailable, Icons.Clock, 40, Palette.MutedInk).Transform.Place(new(0, 0.5f), 40, 40);
        var timer = Kit.Timer(notAvailable, StringId.GetButton, 36);
        timer.Transform.Fill(48);
        var playing = new SceneObject("Playing", place);
        var progress = Kit.Spinner(playing, 64);

        var view = Kit.Tappable<MiniGameShopCardView>(card, card, view =>
        {
            (view._gameName, view._prize, view._prizeIcon, view._prizeAmount) = (name, prize, prizeIcon, prizeAmount);
            (view._extraPrize, view._extraPrizeIcon, view._extraPrizeAmount) = (extra, extraIcon, extraAmount);
            (view._timer, view._callToAction, view._progressBar) = (timer, callToAction, progress);
            (view._availableState, view._notAvailableState, view._playingState, view._idleState) = (available, notAvailable, playing, idle);
            (view.DisabledLook, view.SelfButton!.PressedScale) = (null, 0.98f); // the time left stays legible
        });
        // Both calls use fields filled just above, so they must come after the view is made. The
        // available part is on from the start, which leaves the invitation as the first thing
        // shown.
        view.SetNotAvailableStateVisible(false);
        view.SetPlaying(false);
        return view;
    }

    private static (SceneObject Prize, ImageView Icon, TextLabel Amount) BuildPrize(SceneObject prizes)
    {
        var prize = new SceneObject("Prize", prizes);
        prize.Add<RowLayout>(static row => row.Spacing = 12);
        var icon = Kit.Picture(prize, 44, 44);
        var amount = Kit.Text(prize, string.Empty, face: FontFace.Medium, color: Palette.RewardInk);
        // Hidden until SetPrize or SetExtraPrize brings an icon and an amount, so a card with one
        // prize shows no empty second one.
        prize.SetActive(false);
        return (prize, icon, amount);
    }
}
