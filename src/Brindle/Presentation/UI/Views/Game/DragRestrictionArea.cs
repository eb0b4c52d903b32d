using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A line that dragged tiles do not cross: with <see cref="DragRestrictionMode.Bottom"/> they stay above its place.</summary>
public sealed class DragRestrictionArea : Component
{
    private static readonly List<DragRestrictionArea> s_areas = [];

    /// <summary>All that are enabled now.</summary>
    public static IReadOnlyList<DragRestrictionArea> DragRestrictionAreas => s_areas;

    public DragRestrictionMode RestrictionMode { get; set; }

    protected override void OnEnabled() => s_areas.Add(this);

    protected override void OnDisabled() => s_areas.Remove(this);
}
