/*
 * Builds the card and draws its movement. Show and Ask each pass a filling step to Open, which
 * makes an object that survives scene changes, sets the card and its group, and switches it on
 * last. From then on the frame updates call Place with a share from 0 to 1. A tap on the card
 * itself leaves without an answer, while the buttons of Ask leave with one.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Notifications;

public sealed partial class NotificationCard
{
    private const float Width = 1024;

    /// <summary>Covers the header of a game down to the board, rather than half a line of it.</summary>
    private const float Height = 232;

    private const float Top = 24;
    private const float Margin = 40;
    private const float IconSize = 120;
    /// <summary>
    /// The icon with a margin on both sides: 120 + 2 * 40 = 200.
    /// </summary>
    private const float TextLeft = IconSize + 2 * Margin;
    private const float TextSize = 36;
    private const float ButtonWidth = 180;

    /// <summary>Above the screens and below every dialog.</summary>
    private const int AboveScreens = 2;

    private Transform _card = null!;
    private CanvasGroup _group = null!;

    /// <summary>Something to read.</summary>
    public static NotificationCard Show(string title, string text, string icon) => Open(card =>
    {
        var picture = Kit.Icon(card, icon, IconSize, Color.White);
        picture.Transform.Place(new(0, 0.5f), IconSize, IconSize, Margin);
        var heading = Kit.Text(card, title, Kit.FontSize.Body, FontFace.Bold, align: HorizontalAlign.Left);
        heading.Transform.Top(56, 42, TextLeft, Margin);
        var message = Kit.Paragraph(card, text, TextSize, HorizontalAlign.Left);
        message.Transform.Fill(TextLeft, 104, Margin, 28);
        message.VerticalAlign = VerticalAlign.Top;
    });

    /// <summary>Something to answer with yes or no.</summary>
    public static NotificationCard Ask(KitText question)
    {
        // Open runs the filling step before it returns, so both buttons are set by the time the
        // handlers are attached. These have to wait until then, because they need the finished
        // card.
        Views.Oxlen.RegularButton yes = null!;
        Views.Oxlen.RegularButton no = null!;
        var view = Open(card =>
        {
            var badge = Kit.Surface(card, Palette.PrimarySoft, name: "Badge");
            badge.Transform.Place(new(0, 0.5f), IconSize, IconSize, Margin);
            Kit.Icon(badge.Object, Icons.Bell, IconSize / 2, Palette.Primary);
            var text = Kit.Paragraph(card, question, TextSize, HorizontalAlign.Left);
            (text.Color, text.Wrap) = (Palette.Ink, true);
            // Keeps the text clear of the buttons: they take up 40 + 180 + 20 + 180 = 420 from the
            // right edge, and the text ends at 2 * (180 + 40) = 440.
            text.Transform.Fill(TextLeft, 20, 2 * (ButtonWidth + Margin), 20);
            no = AddButton(card, StringId.NoButton, ButtonWidth + Margin / 2);
            yes = AddButton(card, StringId.YesButton, 0);
        });
        yes.OnClickListener = _ => view.Leave(true);
        no.OnClickListener = _ => view.Leave(false);
        return view;
    }

    private static NotificationCard Open(Action<SceneObject> fill)
    {
        var root = new SceneObject("Notification");
        root.KeepAcrossScenes();
        // Stays off until the card is filled and placed, so that it is not seen half built.
        root.SetActive(false);
        root.Add<Canvas>(static canvas => canvas.SortOrder = AboveScreens);
        var view = root.Add<NotificationCard>();
        view._group = root.Add<CanvasGroup>(static group => group.FadesAsOne = true);
        var card = Kit.Card(root);
        card.Transform.Place(new(0.5f, 1), Width, Height);
        card.Add<Button>(static button => button.PressedScale = 0.98f).Clicked += () => view.Leave();
        fill(card);
        view._card = card.Transform;
        // Needs both the group and the card set above, and puts the card at its hidden start
        // before the first frame.
        view.Place(0);
        root.SetActive(true);
        return view;
    }

    private static Views.Oxlen.RegularButton AddButton(SceneObject card, StringId text, float fromRight)
    {
        var button = Kit.SmallButton(card, text, Palette.PrimarySoft);
        button.TextColor = Palette.Primary;
        button.Transform.Place(new(1, 0.5f), ButtonWidth, 76, -Margin - fromRight);
        return button;
    }

    private void Place(float shown)
    {
        // Eases in and out, with 0, 0.5 and 1 unchanged. The card's offset goes from 208, above
        // the edge and transparent, through 92 at half way to -24 at rest.
        var eased = shown * shown * (3 - 2 * shown);
        _group.Alpha = eased;
        _card.AnchoredPosition = new(0, -Top + (1 - eased) * Height);
    }
}
