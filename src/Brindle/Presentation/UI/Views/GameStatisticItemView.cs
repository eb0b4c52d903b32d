/*
 * Shows a caption and a bold value on a rounded surface whose colours come from the environment.
 * Build creates the parts and asks the parent's layout for a fixed size. Invalidate reads the two
 * colours into properties and then calls Refresh, which paints them; the texts change separately
 * through SetKeyAndValue.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One figure of a player's statistics, with its name above.</summary>
public sealed class GameStatisticItemView() : StyledView(StyleGroupId.GameStatisticItemView)
{
    private const float Inset = 32;

    private TextLabel _keyTextView = null!;
    private TextLabel _valueTextView = null!;
    private Graphic _background = null!;

    public Color BackgroundColor { get; private set; }

    public Color TextColor { get; private set; }

    /// <summary>Asks its row or column for that room.</summary>
    public static GameStatisticItemView Build(SceneObject parent, float width, float height)
    {
        var background = Kit.Surface(parent, Color.White, 32, "Statistic");
        var item = background.Object;
        item.Add<LayoutElement>(element => element.PreferredSize = new(width, height));
        var key = Kit.Text(item, string.Empty, Kit.FontSize.Caption, align: HorizontalAlign.Left);
        // The insets run left, top, right, bottom. At a height of 124 the caption lies from 12 to
        // 62 below the top and the value from 56 to 112, so their boxes overlap by 6.
        key.Transform.Fill(Inset, 12, 20, height / 2);
        var value = Kit.Text(item, string.Empty, Kit.FontSize.Body, FontFace.Bold, align: HorizontalAlign.Left);
        value.Transform.Fill(Inset, height / 2 - 6, 20, 12);
        return item.Add<GameStatisticItemView>(view => (view._keyTextView, view._valueTextView, view._background) = (key, value, background));
    }

    public void SetKeyAndValue(string key, string value) => (_keyTextView.Text, _valueTextView.Text) = (key, value);

    public override void Invalidate()
    {
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.GameStatisticItemViewBackgroundColor);
        TextColor = GetEnvironmentColor(EnvironmentPropertyId.GameStatisticItemViewTextColor);
        // Must follow both assignments, as Refresh paints from the properties and would otherwise
        // use the old colours.
        Refresh();
    }

    public void Refresh()
    {
        _background.SetColor(BackgroundColor);
        // The caption shares the value's colour but is paler, so one environment colour serves
        // both.
        _keyTextView.SetColor(TextColor.WithAlpha(0.72f));
        _valueTextView.SetColor(TextColor);
    }
}
