using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Dresses a screen up for a season, and undresses it again.</summary>
public sealed class HolidayEventsContentView : Component
{
    private HolidayEventIdViewModel _activeEvent;

    /// <summary>What is shown in which season only.</summary>
    public Dictionary<HolidayEventIdViewModel, SceneObject> Decorations { get; } = [];

    public void ShowContent(HolidayEventIdViewModel eventId)
    {
        if (eventId == _activeEvent)
            return;
        HideActiveContent();
        if (!Decorations.TryGetValue(eventId, out var decoration))
            return;
        _activeEvent = eventId;
        decoration.SetActive(true);
    }

    public void HideActiveContent()
    {
        if (_activeEvent != HolidayEventIdViewModel.None)
            Decorations[_activeEvent].SetActive(false);
        _activeEvent = HolidayEventIdViewModel.None;
    }
}
