using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>How much the player has of one currency.</summary>
public sealed class BalanceView : AbstractButton
{
    private const float Height = 88;
    private const float CountingSeconds = 0.8f;

    private TextLabel _text = null!;
    private Routine? _counting;
    private long _shown;

    public Color TextColor { get; private set; }

    public static BalanceView Build(SceneObject parent, string icon)
    {
        var face = Kit.Surface(parent, Palette.Card, name: "Balance");
        (face.Shadow, face.CatchesPointer) = (new(Palette.Shadow, 6, 20), true);
        var item = face.Object;
        Kit.FitWidth(item, Height, 180, 400, 26);
        item.Get<RowLayout>()!.Spacing = 16;
        Kit.Icon(item, icon, 58, Color.White);
        var text = Kit.Text(item, string.Empty, Kit.FontSize.Body, FontFace.Bold);
        return Kit.Tappable<BalanceView>(item, item, view => view._text = text);
    }

    public void SetBalance(long balance)
    {
        StopContinuesAction(_counting);
        Show(balance);
    }

    public void SetBalance(string balance) => _text.Text = balance;

    /// <summary>Counts from what is shown, so that the player sees what came or went.</summary>
    public void CountTo(long balance)
    {
        StopContinuesAction(_counting);
        var from = _shown;
        if (from != balance)
        {
            _counting = StartContinuesAction(
                CountingSeconds, 0, progress => Show(from + (long)((balance - from) * (double)progress)), () => Show(balance));
        }
    }

    public void SetTextColor(Color color)
    {
        TextColor = color;
        _text.SetColor(color);
    }

    public override void Invalidate() => SetTextColor(GetEnvironmentColor(EnvironmentPropertyId.BalanceViewTextColor));

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.BalanceView))
            Invalidate();
    }

    private void Show(long balance)
    {
        _shown = balance;
        SetBalance(balance.ToReadableNumber());
    }
}
