/*
 * Builds the resource path of a score's icon through the inherited GetResourcesPath, in "Sprites".
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class ScoreIconPathMapper : ResourcesPathMapper, IScoreIconPathMapper
{
    public static IScoreIconPathMapper Default { get; } = new ScoreIconPathMapper();

    /// <summary>
    /// LeagueScore gives "Cup"; any other score falls back to "unknown".
    /// </summary>
    public string Map(ScoreType score) => GetResourcesPath("Sprites", score == ScoreType.LeagueScore ? "Cup" : "unknown");
}
