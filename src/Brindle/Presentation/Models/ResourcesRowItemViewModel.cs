namespace Kestrova.Common.Presentation.Models;

/// <summary>Two pictures to choose from, one above the other.</summary>
public sealed class ResourcesRowItemViewModel
{
    public ResourceViewModel? Top { get; set; }

    public ResourceViewModel? Bottom { get; set; }

    /// <summary>Puts the choices in pairs. The last one may be alone.</summary>
    public static List<ResourcesRowItemViewModel> PairsOf(IEnumerable<string> ids, Func<string, string> getPath) =>
    [
        .. ids.Select(id => new ResourceViewModel(id, getPath(id))).Chunk(2)
            .Select(static pair => new ResourcesRowItemViewModel { Top = pair[0], Bottom = pair.ElementAtOrDefault(1) ?? new(null, "") }),
    ];
}
