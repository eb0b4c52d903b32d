/*
 * Fills in an award's texts and picture, whichever of the two layouts built it.
 */
using System.Globalization;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A cup or medal with the day on which it was won last, and how often.</summary>
public sealed partial class EventAwardView : View
{
    private TextLabel? _title;
    private TextLabel _date = null!;
    private SceneObject _counter = null!;
    private TextLabel _counterText = null!;
    private ImageView _icon = null!;
    private int _minCounterValue;

    public void SetData(EventAwardViewModel data)
    {
        // Null for the small tile, where the assignment is skipped.
        _title?.Text = data.Title;
        _date.Text = data.ReceivedAt.ToLocalizedFormat();
        _counterText.Text = data.Amount.ToString(CultureInfo.InvariantCulture);
        // The layout sets the minimum to 2, so an award won once shows no badge.
        _counter.SetActive(data.Amount >= _minCounterValue);
        _icon.SetImage(data.Icon);
    }
}
