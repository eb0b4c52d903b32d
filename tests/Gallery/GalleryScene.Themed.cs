/*
 * Builds the page that shows themed headers, strips, shadows and cards in one scrolling column.
 * Themed fills the column from top to bottom; Strip makes a white panel with a label and hands
 * both to a callback, which adds the view to be shown and wires the panel, or a gradient on it,
 * and the label into it. ContentCard puts together the one card that needs more parts than a strip
 * has.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Gallery;

/// <summary>The views that take all of their colours from the theme.</summary>
public sealed partial class GalleryScene
{
    private static void Themed(SceneObject page)
    {
        var column = Kit.Scroll(page, 28).Content.Object;
        Strip(column, "Header", 110, static (view, back, text) => view.Add<HeaderView>(header => (header.Background, header.Texts) = (Gradient(back), [text])));
        Strip(column, "Sub-header", 84, static (view, back, text) => view.Add<SubHeaderView>(header => (header.Background, header.Title) = (Gradient(back), text)));
        Strip(column, "Label header", 84, static (view, back, text) => view.Add<LabelHeaderView>(header => (header.Background, header.Label) = (back, text)));
        Strip(column, "Card header", 84, static (view, back, text) => view.Add<CardHeaderView>(header => (header.Background, header.Foreground) = ([Gradient(back)], [text])));
        Strip(column, "Card action", 100, static (view, back, text) => view.Add<CardActionView>(card => (card.Background, card.Content) = (back, [text])));
        Strip(column, "Content background", 100, static (view, back, text) =>
        {
            view.Add<ContentBackgroundView>(background => background.Background = Gradient(back));
            view.Add<ForegroundContentView>(content => content.Content = [text]);
        });
        Strip(column, "Footer", 100, static (view, back, text) =>
        {
            view.Add<FooterView>(footer => footer.Background = Gradient(back));
            view.Add<ContentGraphicsView>(content => content.Content = [text]);
        });

        var shadows = Row(column, 150, 40);
        // Each elevation gives a pair of boxes, first the gradient shadow and then the even one,
        // so the row holds six boxes that can be compared two by two.
        foreach (var elevation in (float[])[0.1f, 0.3f, 0.6f])
        {
            var fading = Kit.Surface(Box(shadows, 130), Color.White, 24);
            fading.Object.Add<ShadowGradientView>(view => (view.Shadow, view.Elevation) = (Gradient(fading), elevation));
            var even = Kit.Surface(Box(shadows, 130), Color.White, 24);
            even.Object.Add<ShadowView>(view => (view.Shadow, view.Elevation) = (even, elevation));
        }

        ContentCard(column);
        // The image is both the object that carries the view and the picture that the view is
        // given.
        var picture = Box(column, 300).Add<Image>();
        picture.Object.Add<BackgroundView>(view => view.Image = picture);
    }

    private static void ContentCard(SceneObject column)
    {
        var card = Kit.Card(column);
        card.Add<LayoutElement>(element => element.PreferredSize = new(Kit.ContentWidth, 260));
        var accent = Kit.Surface(card, Color.White, Kit.CardRadius);
        // The accent keeps clear of the lowest 90 and the caption takes that band, which leaves
        // 170 of the card's 260 to the accent. Change both numbers together.
        accent.Transform.Fill(bottom: 90);
        var title = Kit.Text(accent.Object, "Content card", Kit.FontSize.Button, FontFace.Bold);
        var details = Kit.Text(card, "Its footer", Kit.FontSize.Caption);
        details.Transform.Bottom(90);
        Kit.Tappable<ContentCardView>(card, card, view => (view.Accent, view.ButtonContent, view.SecondaryContent) = (Gradient(accent), [title], [details]));
    }

    /// <summary>
    /// The label is made before paint runs, so the callback can use it at once.
    /// </summary>
    private static void Strip(SceneObject column, string name, float height, Action<SceneObject, Panel, TextLabel> paint)
    {
        var back = Kit.Surface(column, Color.White, 28, name);
        back.Object.Add<LayoutElement>(element => element.PreferredSize = new Vector2(Kit.ContentWidth, height));
        paint(back.Object, back, Kit.Text(back.Object, name, face: FontFace.Medium));
    }

    /// <summary>
    /// Adds another effect on each call, so call it once for a panel.
    /// </summary>
    private static GradientEffect Gradient(Panel panel) => panel.Object.Add<GradientEffect>();
}
