using Kestrova.Engine;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>
/// Dresses a screen up for a season, as soon as its decorations are there, and undresses it again. Its owner does the latter
/// before the screen ends.
/// </summary>
public sealed class HolidayEventsContentView : Component
{
    private readonly List<(SceneObject Decoration, SceneObject Place)> _worn = [];
    private HolidayEventIdViewModel _wanted;
    private HolidayEventContent? _active;

    public List<HolidayEventContent> HolidayEventsContent { get; } = [];

    public HolidayEventIdViewModel ActiveEvent => _active?.EventId ?? HolidayEventIdViewModel.None;

    /// <summary>Shows the season's look; the normal one where the screen has none for it.</summary>
    public void ShowContent(HolidayEventIdViewModel eventId)
    {
        _wanted = eventId;
        if (eventId == ActiveEvent || !HolidayEventContentHolder.Instance.IsInitialized)
            return;
        HideActiveContent();
        _active = HolidayEventsContent.Find(content => content.EventId == eventId);
        if (_active is null)
            return;
        Apply(_active, isHoliday: true);
        foreach (var (name, parent) in _active.LoadingContent)
        {
            if (HolidayEventContentHolder.Instance.GetAssets(eventId).Find(asset => asset.Name == name) is not { } decoration)
                continue;
            decoration.SetParent(parent);
            _worn.Add((decoration, parent));
        }
    }

    public void HideActiveContent()
    {
        if (_active is null)
            return;
        Apply(_active, isHoliday: false);
        // The next screen may wear it already.
        foreach (var (decoration, _) in _worn.Where(static item => item.Decoration.Parent == item.Place))
            decoration.SetParent(HolidayEventContentHolder.Instance.Object);
        _worn.Clear();
        _active = null;
    }

    protected override void OnEnabled() => HolidayEventContentHolder.Instance.Initialized += OnDecorationsLoaded;

    protected override void OnDisabled() => HolidayEventContentHolder.Instance.Initialized -= OnDecorationsLoaded;

    private void OnDecorationsLoaded(object? sender, EventArgs args)
    {
        if (_worn.Count == 0)
            HideActiveContent(); // it was too early for any
        ShowContent(_wanted);
    }

    private static void Apply(HolidayEventContent content, bool isHoliday)
    {
        foreach (var (item, active) in content.SwitchContent)
            item.SetActive(active == isHoliday);
        foreach (var (graphic, color, normal) in content.ChangeColorContent)
            graphic.Color = isHoliday ? color : normal;
        foreach (var (image, sprite, normal) in content.ChangeImageContent)
            image.Sprite = isHoliday ? sprite : normal;
    }
}
