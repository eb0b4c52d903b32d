/*
 * Lists a player's statistics as localized name and value pairs in a fixed display order. Null
 * statistics still give the full set of rows, with a dash for each value, so the table keeps its
 * shape.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class GameStatisticsRowsMapper : IGameStatisticsRowsMapper
{
    private const string Unknown = "–";

    public static IGameStatisticsRowsMapper Default { get; } = new GameStatisticsRowsMapper();

    public List<KeyValuePair<string, string>> Map(GameStatisticsViewModel? statistics) =>
    [
        Row(StringId.PlayerCardGamesText, statistics?.GamesPlayed.ToReadableNumber()),
        Row(StringId.PlayerCardRoundsText, statistics?.RoundsPlayed.ToReadableNumber()),
        Row(StringId.PlayerCardWonText, statistics?.GamesWon.ToReadableNumber()),
        Row(StringId.PlayerCardLostText, statistics?.GamesLost.ToReadableNumber()),
        Row(StringId.TotalScoreTitie, statistics?.TotalScore.ToReadableNumber()),
        Row(StringId.TimeInGameText, statistics is null ? null : ToText(statistics.TimeInGame.Duration)),
    ];

    /// <summary>
    /// A null value is what turns into the dash; a real zero arrives as text and stays visible as a
    /// number.
    /// </summary>
    private static KeyValuePair<string, string> Row(StringId name, string? value) => new(name.ToText(), value ?? Unknown);

    /// <summary>The two largest units say enough about a time that only grows.</summary>
    private static string ToText(TimeSpan time) => time switch
    {
        { Days: > 0 } => $"{time.Days.ToReadableNumber()} {StringId.aDay.ToText()} {time.Hours} {StringId.aHour.ToText()}",
        { Hours: > 0 } => $"{time.Hours} {StringId.aHour.ToText()} {time.Minutes} {StringId.aMin.ToText()}",
        _ => $"{time.Minutes} {StringId.aMin.ToText()}",
    };
}
