/*
 * Draws a miniature screen from plain rounded panels and paints it with colours from the
 * environment. Build lays out the panels in white and keeps those that depend on the theme.
 * Invalidate gives them their colours, and runs again whenever the environment changes.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What a screen consists of, in the colours of one theme: a button to play, and a card with a player.</summary>
public sealed class ScreenSampleView : View
{
    private const float Width = 200;
    /// <summary>
    /// Shrinks the finished drawing: the measures below are for 200 by 166, which shows as 176 by
    /// about 146.
    /// </summary>
    private const float Scale = 0.88f;

    private Panel _button = null!;
    private Panel _card = null!;
    private Panel _avatar = null!;
    private Panel _name = null!;
    private Panel _detail = null!;

    public static ScreenSampleView Build(SceneObject parent)
    {
        var item = new SceneObject("Screen", parent);
        // 166 is where the card ends: it starts at 102 and is 64 high.
        item.Transform.Center(Width, 166);
        item.Transform.LocalScale = new(Scale, Scale, 1);
        var button = Part(item, 24, 0, 0, Width, 88);
        Part(button.Object, 6, 20, 24, 96, 14);
        // The two bars on the button aren't kept, since they stay white in each theme and only the
        // gradient behind them changes.
        Part(button.Object, 6, 20, 50, 60, 12).Color = Color.White.WithAlpha(0.6f);
        var card = Part(item, 20, 0, 102, Width, 64);
        return item.Add<ScreenSampleView>(view =>
        {
            (view._button, view._card) = (button, card);
            view._avatar = Part(card.Object, 20, 12, 12, 40, 40);
            view._name = Part(card.Object, 6, 66, 17, 96, 12);
            view._detail = Part(card.Object, 5, 66, 37, 62, 10);
        });
    }

    /// <summary>
    /// A themed panel added to Build needs its colour set here too, or it stays white.
    /// </summary>
    public override void Invalidate()
    {
        _button.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.PositiveButtonBackgroundGradient);
        _card.Color = GetEnvironmentColor(EnvironmentPropertyId.DialogBackgroundViewSolidColor);
        _avatar.Color = GetEnvironmentColor(EnvironmentPropertyId.StylePreviewViewSelectedColor);
        _name.Color = GetEnvironmentColor(EnvironmentPropertyId.ForegroundContentViewContentColor);
        _detail.Color = GetEnvironmentColor(EnvironmentPropertyId.ContentCardViewTertiaryContentColor);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs) => Invalidate();

    /// <summary>
    /// Here x and y count from the parent's upper left corner, y downwards. The layout counts
    /// upwards, so y is negated: the card's 102 becomes -102.
    /// </summary>
    private static Panel Part(SceneObject parent, float radius, float x, float y, float width, float height)
    {
        var part = Kit.Surface(parent, Color.White, radius, "Part");
        part.Transform.Place(new(0, 1), width, height, x, -y);
        return part;
    }
}
