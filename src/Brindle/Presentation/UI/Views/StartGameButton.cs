/*
 * Fills the start button with a variant's name, description, icon and price, and colours it from
 * the environment. Invalidate reads the colours into the properties and Refresh applies them to
 * the parts. A change in the environment leads to Invalidate only when it concerns this button's
 * style group.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Starts a game of one variant: its name, what it is about, its icon, and what it costs.</summary>
public sealed partial class StartGameButton : AbstractPositiveButton
{
    public Color IconBackgroundColor { get; private set; }

    public Color TextColor { get; private set; }

    public Color PriceBackgroundColor { get; private set; }

    public void SetGamePrice(long price) => _gamePriceText.Text = price.ToReadableNumber();

    public void SetGameName(string name) => _gameNameText.SetLocalizedText(name);

    public void SetGameDescription(string description) => _gameDescriptionText.SetLocalizedText(description);

    public void SetButtonVariant(GameVariant variant) => _gameIcon.SetIconVariant(variant);

    /// <summary>A game that costs nothing says nothing about it.</summary>
    public void SetGamePriceVisible(bool visible) => _priceBackground.Object.Parent!.SetActive(visible);

    /// <summary>
    /// The colours must be read before Refresh, which works from the properties alone. The lip's
    /// gradient has no property and is set right here.
    /// </summary>
    public override void Invalidate()
    {
        base.Invalidate();
        TextColor = GetEnvironmentColor(EnvironmentPropertyId.StartGameButtonTextColor);
        IconBackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.StartGameButtonIconBackgroundColor);
        _lip.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.BoardViewOutlineGradient);
        PriceBackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.StartGameButtonPriceBackgroundColor);
        Refresh();
    }

    /// <summary>
    /// Applies the colours last read without asking the environment again. Before the first
    /// Invalidate they are still default values.
    /// </summary>
    public void Refresh()
    {
        _gamePriceText.SetColor(TextColor);
        _gameNameText.Color = TextColor;
        _gameDescriptionText.Color = TextColor;
        _priceBackground.SetColor(PriceBackgroundColor);
        _iconBackground.SetColor(IconBackgroundColor);
    }

    /// <summary>
    /// Changes to other style groups are passed over, which spares needless repainting.
    /// </summary>
    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.StartGameButton))
            Invalidate();
    }
}
