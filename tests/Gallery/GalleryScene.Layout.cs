/*
 * Builds the gallery as a pager with one page per group of widgets, each filled with samples in
 * their various states. Build makes the frame, lets each function in s_pages fill a new page
 * object, and finally adds the GalleryScene component, which receives the pager, title and dots
 * and is turned by the arrows. Box and Row give samples a size within a column. The list and the
 * album share one adapter and differ only in the template from which their views are made.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Gallery;

public sealed partial class GalleryScene
{
    /// <summary>
    /// Long samples in two languages, used on several widgets to show how they cope with text wider
    /// than the English labels.
    /// </summary>
    private const string German = "Einstellungen für Benachrichtigungen zurücksetzen";
    private const string Russian = "Восстановить предыдущее состояние игры";

    /// <summary>
    /// The order here is the order of the pages, and the number of dots follows from the length. A
    /// new page needs just a function that fills the given object and an entry here.
    /// </summary>
    private static readonly (string Title, Action<SceneObject> Build)[] s_pages =
    [
        ("Buttons", Buttons),
        ("Game", Game),
        ("Choices", Choices),
        ("Progress", Progress),
        ("Cards", Cards),
        ("Themed", Themed),
        ("Lists", Lists),
        ("Album", Album),
        ("Dialogs", Dialogs),
        ("Ads", Ads),
        ("Shapes", Shapes),
    ];

    private static void Build(Scene scene)
    {
        var root = new SceneObject(Name, scene);
        root.Add<Canvas>();
        Kit.Background(root);
        var pager = Kit.Pager(root);
        // Keeps the pager clear of the header above and leaves 70 at the bottom, where the dots
        // are placed.
        pager.Transform.Fill(top: Kit.HeaderHeight, bottom: 70);
        // The title also names the page object. Pages are made in table order, so their positions
        // match the dots.
        foreach (var (title, build) in s_pages)
            build(new SceneObject(title, pager.Content.Object));

        var header = Kit.Header(Kit.Column(root), "");
        var back = Kit.RoundButton(header, Icons.ChevronLeft);
        back.Transform.Place(new(0, 0.5f), 104, 104);
        var next = Kit.RoundButton(header, Icons.ChevronRight);
        next.Transform.Place(new(1, 0.5f), 104, 104);
        var dots = Kit.PageDots(root);
        dots.Transform.Bottom(24, 24);
        dots.SetIndicators(s_pages.Length);
        // The component gets its references inside this callback, and only here do the arrows get
        // something to turn. The title is taken as the first text label in the header, so no other
        // label may come before it.
        root.Add<GalleryScene>(gallery =>
        {
            (gallery.Pager, gallery._title, gallery._dots) = (pager, header.GetInChildren<TextLabel>().First(), dots);
            back.OnClickListener = _ => gallery.Turn(-1);
            next.OnClickListener = _ => gallery.Turn(1);
        });
    }

    private static void Buttons(SceneObject page)
    {
        var column = Kit.Scroll(page, 26).Content.Object;
        Kit.PrimaryButton(column, "Continue");
        Kit.SecondaryButton(column, "New game");
        Kit.DangerButton(column, "Delete account");
        Kit.TextButton(column, "Cancel");
        Kit.PrimaryButton(column, "Watch", Icons.Play);
        // The tag only marks the button as held; nothing is pressed while the page is built. The
        // same goes for the home button further down.
        Kit.PrimaryButton(column, "Pressed").ViewTag = Held;
        Kit.PrimaryButton(column, "Not now").SetInteractable(false);
        Kit.SecondaryButton(column, "Not now").SetInteractable(false);
        Kit.PrimaryButton(column, German);
        Kit.SecondaryButton(column, Russian, Icons.Undo);

        var small = Row(column, 90, 30);
        Kit.SmallButton(small, "Play", Palette.Done);
        Kit.SmallButton(small, "Join", Palette.Reward);
        Kit.SmallButton(small, "Weiterspielen", Palette.Primary);
        // Disabled samples stand beside working ones of the same kind, so the two looks can be
        // compared.
        Kit.SmallButton(small, "Soon", Palette.Done).SetInteractable(false);

        var round = Row(column, 130, 30);
        Kit.NotificationDot(Kit.RoundButton(round, Icons.User).Object);
        foreach (var icon in (string[])[Icons.Star, Icons.Leaderboard, Icons.Settings, Icons.Close])
            Kit.RoundButton(round, icon);
        Kit.RoundButton(round, Icons.Home).ViewTag = Held;
        Kit.RoundButton(round, Icons.Share).SetInteractable(false);
    }

    /// <summary>
    /// The first row shows buttons with ordinary counts and one offered for an ad; the rows after
    /// it show the rarer states. Both kinds of button pass through the local Offer.
    /// </summary>
    private static void Game(SceneObject page)
    {
        var column = Kit.Scroll(page, 40).Content.Object;
        var hints = Row(column, 220, 46);
        Kit.HintButton(hints, Icons.Undo).SetHintCount(5);
        Kit.HintButton(hints, Icons.Lightbulb).SetHintCount(3);
        Kit.AddNumbersButton(hints).SetHintCount(4);
        Kit.HintButton(hints, Icons.Eraser).SetHintCount(1);
        Offer(Kit.HintButton(hints, Icons.Bomb));

        Kit.Paragraph(column, "Used up, thousands, endless, bare");
        var states = Row(column, 220, 46);
        var usedUp = Kit.HintButton(states, Icons.Undo);
        usedUp.SetAvailable(false);
        // Five digits here and three on the next button show how the counter deals with large
        // numbers.
        Kit.HintButton(states, Icons.Swap).SetHintCount(25_000);
        Kit.HintButton(states, Icons.Lightbulb).SetHintCount(128);
        var endless = Kit.HintButton(states, Icons.Eraser);
        // Being endless and hiding the counter are separate settings, and this sample uses both.
        // The bomb next to it hides its counter without being endless.
        endless.SetEndless(true);
        endless.SetCounterVisible(false);
        Kit.HintButton(states, Icons.Bomb).SetCounterVisible(false);
        var more = Row(column, 220, 46);
        Kit.AddNumbersButton(more).SetAvailable(false);
        Offer(Kit.AddNumbersButton(more));

        Kit.Paragraph(column, "Score and time");
        var score = Kit.Text(column, "", Kit.FontSize.Score, FontFace.Bold);
        score.RichText = true;
        // The target and placeholder settings are assigned before SetScore, which needs them to
        // write the text. The score 1284 has four digits against a placeholder length of 6, so it
        // is shorter than the space provided.
        score.Object.Add<ScoreTextView>(view =>
        {
            (view.Target, view.PlaceholderColor, view.PlaceholderLength) = (score, Palette.FaintInk, 6);
            view.SetScore(1284);
        });
        // Counted from now, so the end is still ahead whenever the gallery is built. The timer
        // below gets no end date and shows the other case.
        Kit.Timer(column, StringId.aDay).EndDate = DateTime.UtcNow.AddDays(6).AddHours(4);
        Kit.Timer(column, StringId.AwardsNoRewardsTitle);

        // Swaps the counter for the ad sign and sets the fill count to 1. It serves the hint
        // button and the one that adds numbers alike.
        static void Offer(Common.Presentation.UI.Views.Oxlen.GameHintButton button)
        {
            button.SetCounterVisible(false);
            button.SetAdIndicatorVisible(true);
            button.SetAdFillCount(1);
        }
    }

    /// <summary>
    /// Sets selected and unselected samples of each kind side by side. The states are fixed while
    /// building; no listeners are attached here, so this code does not link one choice to another.
    /// </summary>
    private static void Choices(SceneObject page)
    {
        var column = Kit.Scroll(page).Content.Object;
        var settings = Kit.RowsCard(column);
        Kit.SwitchRow(settings, "Sounds", Icons.Sound).SetSelected(true);
        Kit.SwitchRow(settings, "Music", Icons.Music);
        Kit.SwitchRow(settings, German, Icons.Vibration).SetSelected(true);
        Kit.ChoiceRow(settings, "Language", Icons.Language);
        Kit.ChoiceRow(settings, Russian, Icons.Undo).SetInteractable(false);

        var languages = Kit.RowsCard(column);
        Kit.ChoiceItem(languages, "English");
        Kit.ChoiceItem(languages, "Deutsch").SetSelected(true);
        Kit.ChoiceItem(languages, Russian);

        var boxes = Row(column, 110, 30);
        Kit.SelectableButton(boxes, "Easy");
        Kit.SelectableButton(boxes, "Hard").SetSelected(true);

        var header = Kit.TabsHeader(column);
        Kit.TabButton(header, "Application").SetSelected(true);
        Kit.TabButton(header, "Учётная запись");
        var menu = Kit.TabsHeader(column);
        Kit.SegmentTab(menu, "Daily").IsSelected = true;
        Kit.SegmentTab(menu, "Events");
        Kit.SegmentTab(menu, "Monatsbelohnungen");

        var bar = Kit.TabBar(new SceneObject("Bar", column));
        // The bar that is returned lies two levels below the object to be sized. Transform and
        // preferred size are both set on that grandparent, so that the column reserves the same
        // room. If Kit.TabBar nests differently, this sizes the wrong object.
        bar.Parent!.Parent!.Transform.Center(Kit.ContentWidth, Kit.TabBarHeight);
        bar.Parent.Parent.Add<LayoutElement>(element => element.PreferredSize = new(Kit.ContentWidth, Kit.TabBarHeight));
        Kit.MenuTab(bar, Icons.Calendar, "Daily");
        Kit.MenuTab(bar, Icons.Home, "Home").IsSelected = true;
        Kit.MenuTab(bar, Icons.Lightbulb, "Подсказки");
    }

    /// <summary>
    /// Runs the indicators through their limits and some values between: 0 and 1 show the empty and
    /// full look, while 0.02 and 0.03 show how a barely started one is drawn.
    /// </summary>
    private static void Progress(SceneObject page)
    {
        var column = Kit.Scroll(page, 44).Content.Object;
        Kit.Paragraph(column, "Bars");
        foreach (var share in (float[])[0, 0.4f, 1])
            Kit.ProgressBar(column).Progress = share;
        foreach (var share in (float[])[0, 0.03f, 0.36f, 1])
            Kit.Bar(column).Value = share;

        Kit.Paragraph(column, "Rings");
        var rings = Row(column, 180, 30);
        foreach (var share in (float[])[0, 0.02f, 0.25f, 0.6f, 1])
            Kit.Ring(rings, 150, 12).SetProgress(share);
        var more = Row(column, 180, 30);
        Kit.Ring(more, 96, 8, Palette.Primary).SetProgress(0.7f);
        Kit.Ring(more, 96, 8, Palette.Reward).SetProgress(0.4f);
        var bare = Kit.Ring(more, 96, 8);
        // Without its background only the filled part of the ring is left, here 0.8 of the circle.
        bare.BackgroundVisible = false;
        bare.SetProgress(0.8f);

        Kit.Paragraph(column, "Waiting");
        Kit.Spinner(column);
        var dots = Kit.PageDots(column);
        // The dots have to exist before one of them can be made active, so the count comes first.
        dots.SetIndicators(5);
        dots.ShowActivePageIndicator(1);
    }

    /// <summary>
    /// Compares the user card as a guest and as a linked account, then shows avatars and the stub
    /// for an empty page.
    /// </summary>
    private static void Cards(SceneObject page)
    {
        var column = Kit.Scroll(page).Content.Object;
        var guest = Kit.UserCard(column, "Log out", "Your progress is safe", "Your progress may get lost", "Link an account so that your progress is never lost.");
        guest.SetUser("Guest 4711", "");
        // Chooses which of the texts given above applies. The second card switches this off and
        // therefore passes empty strings for the guest's texts.
        guest.SetGuestVariantActive(true);
        var user = Kit.UserCard(column, "Abmelden", "Dein Fortschritt ist sicher", "", "");
        user.SetUser("Александра Константинопольская", "Avatars/fox");
        user.SetGuestVariantActive(false);

        var pictures = Row(column, 150, 30);
        foreach (var path in (string[])["Avatars/owl", "Avatars/panda", "Avatars/none", ""])
            Kit.Avatar(pictures).SetImage(path);
        Kit.Label(pictures, "Completed");

        Kit.Stub(column, Icons.StarFilled, "No awards yet. Finish a month of daily challenges to win your first cup.");
    }

    private static void Lists(SceneObject page)
    {
        var list = Kit.List(Kit.Column(page, Screen.ReferenceWidth), Kit.RowHeight, 20);
        // Makes 10,000 names, Player 1 to Player 10000, at once, to try the list with far more
        // rows than fit on a screen. Only the names are made here; the row views come from the
        // adapter when the list asks for them.
        list.SetAdapter(new NamesAdapter(s_row, [.. Enumerable.Range(1, 10_000).Select(static place => $"Player {place}")]));
    }

    private static void Album(SceneObject page)
    {
        // The same adapter as in the list, but with the page template, so three names become three
        // album pages.
        var album = Kit.Album(page);
        album.SetAdapter(new NamesAdapter(s_albumPage, ["January", "February", "March"]));
    }

    /// <summary>
    /// Lays the dialog's parts straight into the page instead of opening a dialog scene. Its
    /// buttons have no click listener, so pressing them closes nothing.
    /// </summary>
    private static void Dialogs(SceneObject page)
    {
        var shade = Kit.Shade(page);
        var card = Kit.DialogCard(shade.Object);
        Kit.DialogTitle(card, "Are you sure?");
        Kit.DialogText(card, "Your current game will be lost if you start a new one.");
        Kit.PrimaryButton(card, "Start new game");
        Kit.TextButton(card, "Cancel");
    }

    private static void Shapes(SceneObject page)
    {
        var column = Kit.Scroll(page, 60).Content.Object;
        var sprite = Resources.Load<Sprite>("Avatars/fox");
        var rays = Box(column, 500).Add<SunshineView>(view => (view.shineSprite, view.shineCount, view.shineWidth, view.Color) = (Plain, 14, 6, Palette.Reward));
        rays.colorAlpha = 0.5f;
        // The two upper corners get mirrored values, -60 and 60 across and -30 for both in height,
        // so the picture is distorted evenly on either side.
        Box(column, 300).Add<ImageEditable>(view => (view.imageSprite, view.rightTop, view.leftTop) = (sprite, new(-60, -30, 0), new(60, -30, 0)));
        var line = Box(column, 800);
        // Box makes a square, which would take up 800 in height as well; this cuts the room in the
        // column to 220. It relies on Box having added the layout element.
        line.Get<LayoutElement>()!.PreferredSize = new(800, 220);
        line.Add<LineView>(view => (view.ImageSprite, view.LineWidth, view.Color) = (Plain, 10, Palette.Primary));
        // The line is not handed a list of points. They are empty child objects, set around its
        // centre from left to right.
        foreach (var (x, y) in ((float, float)[])[(-240, 30), (-60, 90), (160, 20)])
            new SceneObject("Point", line).Transform.Center(0, 0, x, y);
    }

    private static Sprite Plain => Sprite.Plain(8, 8);

    /// <summary>
    /// Gives an otherwise empty object a preferred size, so that a column keeps room for the view
    /// which the caller then adds to it.
    /// </summary>
    private static SceneObject Box(SceneObject parent, float size)
    {
        var box = new SceneObject("Box", parent);
        box.Add<LayoutElement>(element => element.PreferredSize = new(size, size));
        return box;
    }

    /// <summary>
    /// Takes the full content width and the given height, whatever is put in it. Stretching across
    /// is off, so buttons keep their own height: in a row of 220 they are not pulled to 220.
    /// </summary>
    private static SceneObject Row(SceneObject parent, float height, float spacing)
    {
        var row = new SceneObject("Row", parent);
        row.Add<RowLayout>(layout => (layout.Spacing, layout.StretchAcross) = (spacing, false));
        row.Add<LayoutElement>(element => element.PreferredSize = new(Kit.ContentWidth, height));
        return row;
    }

    /// <summary>
    /// The text starts out empty and is filled when a row is bound. NameHolder looks for the first
    /// label inside, so a template used with it must contain one.
    /// </summary>
    private static readonly Template<Panel> s_row = new(static parent =>
    {
        var card = Kit.Card(parent, 36);
        Kit.Text(card, "", align: HorizontalAlign.Left).Transform.Fill(48, 0, 48);
        return card.Get<Panel>()!;
    });

    /// <summary>
    /// Returns the clear surface and not the card, so the view the album handles is the whole page,
    /// with the card centred on it. The label is still found, as the holder searches the children
    /// too.
    /// </summary>
    private static readonly Template<Panel> s_albumPage = new(static parent =>
    {
        var page = Kit.Surface(parent, Color.Clear, 0, "Page");
        var card = Kit.Card(page.Object);
        card.Transform.Center(Kit.ContentWidth, 900);
        Kit.Text(card, "", Kit.FontSize.Title, FontFace.Bold);
        return page;
    });

    /// <summary>
    /// Ties a list of names to any template with a text label. Creating a view and binding a name
    /// are separate steps, so that a view can be given another name later.
    /// </summary>
    private sealed class NamesAdapter(Template<Panel> template, IEnumerable<string> names) : RecyclerViewAdapter<NameHolder, string>(names)
    {
        protected override NameHolder OnCreateViewHolder(Transform parent) => new(CreateView(template, parent));

        /// <summary>
        /// Writes the only thing that differs between rows. Anything else that came to depend on
        /// the name would have to be set here as well, or a view used again would keep its old
        /// state.
        /// </summary>
        protected override void OnBindViewHolder(NameHolder view, int index, string data) => view.Label.Text = data;
    }

    private sealed class NameHolder(Panel view) : ViewHolder(view)
    {
        /// <summary>
        /// Searched once when the holder is made, so binding only sets a text. First throws at that
        /// point if the template has no label.
        /// </summary>
        public TextLabel Label { get; } = view.Object.GetInChildren<TextLabel>().First();
    }
}
