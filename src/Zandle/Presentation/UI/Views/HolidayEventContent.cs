using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>How a screen changes for one season.</summary>
public sealed record HolidayEventContent(HolidayEventIdViewModel EventId)
{
    public IReadOnlyList<HolidayEventLoadingContent> LoadingContent { get; init; } = [];

    public IReadOnlyList<HolidayEventSwitchContent> SwitchContent { get; init; } = [];

    public IReadOnlyList<HolidayEventChangeColorContent> ChangeColorContent { get; init; } = [];

    public IReadOnlyList<HolidayEventChangeImageContent> ChangeImageContent { get; init; } = [];
}

/// <summary>An object that shows, or hides, during the season only.</summary>
public sealed record HolidayEventSwitchContent(SceneObject Contnet, bool Active);

public sealed record HolidayEventChangeColorContent(Graphic Contnet, Color Color, Color DefaultColor);

public sealed record HolidayEventChangeImageContent(Image Contnet, Sprite Sprite, Sprite DefaultSprite);

/// <summary>One of the season's own decorations, and the place where the screen wears it.</summary>
public sealed record HolidayEventLoadingContent(string ContnetName, SceneObject Parent);
