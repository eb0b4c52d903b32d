/*
 * Builds the rows of settings and choice lists, the card that holds them, and the switch and
 * capsule button that go with them. Row lays out what the rows share, the tap surface, optional
 * icon, title and dividing line, and each public method then adds its own control at the right end
 * and a view that receives the parts. Controls with two looks are built with both at once, the
 * chosen one inactive, so a change of state needs no rebuilding. Rows must be added to their card
 * in display order, because Row decides on the dividing line from the children already there.
 */
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    public const float RowHeight = 128;

    /// <summary>
    /// The margin between a row's sides and its content. Controls at the right end use it as a
    /// negative offset, and titles without an icon start at it, so both sides stay aligned.
    /// </summary>
    private const float RowInset = 44;

    /// <summary>A card whose rows lie below each other with lines between them. It grows with its rows.</summary>
    public static SceneObject RowsCard(SceneObject parent)
    {
        var card = Card(parent);
        // Leaves 12 above the first row and below the last; the fitter then takes the card's
        // height from the rows.
        card.Add<ColumnLayout>(column => column.Padding = new(0, 12, 0, 12));
        card.Add<ContentFitter>();
        return card;
    }

    /// <summary>A row with a switch.</summary>
    public static SettingsSwitchItemView SwitchRow(SceneObject parent, KitText text, string icon)
    {
        // The title ends 150 + 44 = 194 from the right edge, while the switch reaches 44 + 108 =
        // 152 inwards, which leaves a gap of 42. A wider switch needs a larger number here.
        var (row, picture, title) = Row(parent, "SwitchRow", text, icon, 150);
        var toggle = Switch(row);
        toggle.Transform.Place(new(1, 0.5f), SwitchWidth, SwitchHeight, -RowInset);
        return Tappable<SettingsSwitchItemView>(row, row, view =>
        {
            (view.Icon, view.IconColor, view.Title, view.TitleColor, view.Switch) = (picture, Palette.MutedInk, title, Palette.Ink, toggle);
            // Tappable must have set SelfButton before it runs this initializer, or this line
            // throws.
            view.SelfButton!.PressedScale = 0.98f;
        });
    }

    /// <summary>A row that leads on.</summary>
    public static SettingsChoiceItemView ChoiceRow(SceneObject parent, KitText text, string icon)
    {
        var (row, picture, title) = Row(parent, "ChoiceRow", text, icon, 100);
        var arrow = Icon(row, Icons.ChevronRight, 40, Palette.FaintInk);
        arrow.Transform.Place(new(1, 0.5f), 40, 40, -RowInset);
        return Tappable<SettingsChoiceItemView>(row, row, view =>
        {
            (view.Icon, view.IconColor, view.Title, view.TitleColor) = (picture, Palette.MutedInk, title, Palette.Ink);
            (view.Arrow, view.ArrowColor) = (arrow, Palette.FaintInk);
            view.SelfButton!.PressedScale = 0.98f;
        });
    }

    /// <summary>A row that leads to a choice and tells what is chosen, with room for a note below.</summary>
    public static SettingsChoiceItemView ValueRow(SceneObject parent, KitText text, string icon, float valueWidth)
    {
        const float arrowRoom = SettingsChoiceItemView.ArrowRoom;
        var view = ChoiceRow(parent, text, icon);
        // ChoiceRow leaves Value and Note unset; they are added here, after its view exists. The
        // value ends where the arrow's room begins, and valueWidth extends it to the left.
        view.Value = Text(view.Object, string.Empty, color: Palette.MutedInk, align: HorizontalAlign.Right);
        view.Value.Transform.Place(new(1, 0.5f), valueWidth, 60, -arrowRoom);
        view.Note = Text(view.Object, string.Empty, FontSize.Caption, color: Palette.Primary, align: HorizontalAlign.Left);
        view.Note.Transform.Bottom(44, 14, SettingsChoiceItemView.TitleStart, arrowRoom);
        // Comes after Note is assigned, so that the row starts without a note.
        view.SetNote(null);
        return view;
    }

    /// <summary>A row of a list from which one is chosen.</summary>
    public static OxlenChoiceItemView ChoiceItem(SceneObject parent, KitText text)
    {
        // Without an icon the title moves left, from 128 to the plain inset of 44.
        var (row, _, title) = Row(parent, "ChoiceItem", text, null, 110);
        var ring = Surface(row, Palette.Card, name: "Ring");
        (ring.BorderWidth, ring.BorderColor) = (4, Palette.FaintInk);
        ring.Transform.Place(new(1, 0.5f), 52, 52, -RowInset);
        var mark = Surface(row, Color.White, name: "Selected");
        mark.Gradient = Palette.PrimaryGradient;
        // Same anchor, size and offset as the ring, so the mark covers it exactly once it is
        // active.
        mark.Transform.Place(new(1, 0.5f), 52, 52, -RowInset);
        Icon(mark.Object, Icons.Check, 32, Palette.OnColor);
        mark.Object.SetActive(false);
        return Tappable<OxlenChoiceItemView>(row, row, view =>
        {
            (view.Text, view.IndicatorSelected) = (title, mark.Object);
            view.SelfButton!.PressedScale = 0.98f;
        });
    }

    public const float SwitchWidth = 108;
    public const float SwitchHeight = 64;

    public static SwitchView Switch(SceneObject parent)
    {
        var item = Item(parent, "Switch", SwitchWidth, SwitchHeight);
        // Twice the same colour gives a flat track, so that both states can go through the
        // gradient that SwitchState expects.
        var off = SwitchState(item, "Off", new(Palette.Track, Palette.Track), 0);
        var on = SwitchState(item, "On", Palette.PrimaryGradient, 1);
        on.SetActive(false);
        return item.Add<SwitchView>(view => (view.DisabledState, view.ActiveState) = (off, on));
    }

    /// <summary>A capsule that is filled once it is chosen.</summary>
    public static SelectableButtonView SelectableButton(SceneObject parent, KitText text)
    {
        var item = Item(parent, "SelectableButton", 300, 96);
        var idle = Surface(item, Palette.Card, name: "Idle");
        (idle.BorderWidth, idle.BorderColor, idle.CatchesPointer) = (3, Palette.Line, true);
        var title = Text(item, text, FontSize.Body, FontFace.Medium, Palette.Ink);
        title.Transform.Fill(30, 0, 30);
        var chosen = Surface(item, Color.White, name: "Chosen");
        var check = Icon(chosen.Object, Icons.Check, 40, Palette.OnColor);
        check.Transform.Place(new(0, 0.5f), 40, 40, 30);
        var chosenTitle = Text(chosen.Object, text, FontSize.Body, FontFace.Medium, Palette.OnColor);
        // The check takes 30 to 70 from the left, so this title starts at 80, whereas the idle one
        // starts at 30.
        chosenTitle.Transform.Fill(80, 0, 30);
        chosen.Object.SetActive(false);
        return Tappable<SelectableButtonView>(item, item, view =>
        {
            (view.Indicator, view.Background, view.Forground) = (chosen, [chosen.Object.Add<GradientEffect>()], [check, chosenTitle]);
            (view.TitleText, view.ChosenTitleText) = (title.Object.Get<LocalizedText>(), chosenTitle.Object.Get<LocalizedText>());
        });
    }

    /// <summary>
    /// The side is 0 for left or 1 for right and serves as the knob's anchor. The knob is 64 - 12 =
    /// 52 high, which leaves 6 above and below, and the offset of 6 or -6 keeps the same gap at its
    /// end.
    /// </summary>
    private static SceneObject SwitchState(SceneObject parent, string name, ColorGradient color, float side)
    {
        var track = Surface(parent, Color.White, name: name);
        track.Gradient = color;
        var knob = Surface(track.Object, Palette.Card, name: "Knob");
        knob.Shadow = new(Palette.Shadow, 3, 8);
        knob.Transform.Place(new(side, 0.5f), SwitchHeight - 12, SwitchHeight - 12, side == 0 ? 6 : -6);
        return track.Object;
    }

    private static (SceneObject Row, Graphic? Icon, TextLabel Title) Row(SceneObject parent, string name, KitText text, string? icon, float roomAtEnd)
    {
        var row = Item(parent, name, ContentWidth, RowHeight);
        // Invisible, but it makes the whole row tappable; Surface turns pointer catching off by
        // default.
        Surface(row, Color.Clear, 0).CatchesPointer = true;
        Graphic? picture = null;
        if (icon is not null)
        {
            picture = Icon(row, icon, 60, Palette.MutedInk);
            // The icon spans 40 to 100, so a title starting at 128 keeps 28 clear of it.
            picture.Transform.Place(new(0, 0.5f), 60, 60, RowInset - 4);
        }

        var title = Text(row, text, FontSize.Body, color: Palette.Ink, align: HorizontalAlign.Left);
        title.Transform.Fill(icon is null ? RowInset : 128, 8, roomAtEnd + RowInset, 8);
        (title.Wrap, title.LineSpacing) = (true, 1.15f);
        // The new row is already among the parent's children: the first counts 1 and gets no line,
        // the second counts 2 and gets one along its upper edge. Anything else put into the parent
        // earlier counts too.
        if (parent.Children.Count > 1)
            Surface(row, Palette.Line, 0, "Line").Transform.Top(2, 0, icon is null ? RowInset : 128, RowInset);
        return (row, picture, title);
    }
}
