using Kestrova.Engine;

namespace Kestrova.Core.Environment;

/// <summary>A named set of themed values that is laid over the packaged ones.</summary>
public abstract class Style
{
    public StyleGroupId GroupId { get; set; }

    /// <summary>A new list of the values.</summary>
    public virtual List<EnvironmentProperty> GetEnvironmentProperties() => [];
}

/// <summary>A theme of the whole application, put together from the styles of its views.</summary>
public sealed class ApplicationStyle : Style
{
    public ApplicationStyle() => GroupId = StyleGroupId.Application;

    public Style[] Styles { get; init; } = [];

    /// <summary>The look whose palette the whole application takes on, if the theme brings one.</summary>
    internal EnvironmentFile? Look { get; init; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() => [.. Styles.SelectMany(static style => style.GetEnvironmentProperties())];
}

/// <summary>A theme's background, for the list in which the player picks one.</summary>
public sealed class ApplicationPreviewStyle(Sprite backgroundSprite) : Style
{
    public override List<EnvironmentProperty> GetEnvironmentProperties() => [new(EnvironmentPropertyId.BackgroundSprite, backgroundSprite)];
}

/// <summary>Finds a style through the path that its group and its id make.</summary>
public sealed class StyleReference
{
    public Style? Target { get; set; }
}
