/*
 * Chooses the heading of a statistics block from its type. The three game types get the name of
 * their game, and other values fall back to the general statistics title, so the heading is not
 * left blank.
 */
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class GameStatisticsHeaderMapper : IGameStatisticsHeaderMapper
{
    public static IGameStatisticsHeaderMapper Default { get; } = new GameStatisticsHeaderMapper();

    public string Map(GameStatisticsType type) => type switch
    {
        GameStatisticsType.AllFives => StringId.AllFivesGameName.ToText(),
        GameStatisticsType.Draw => StringId.DrawGameName.ToText(),
        GameStatisticsType.Block => StringId.BlockGameName.ToText(),
        _ => StringId.StatisticsText.ToText(),
    };
}
