/*
 * Applies the values a game reports to a user's stored statistics for that game. Execute matches
 * each reported property with its definition and its stored row; Update computes the new value by
 * the property's update method, and GetTrustedValue decides from which value it starts. Entries
 * that cannot be matched are logged and skipped, so the others still go through. The changed rows
 * are written in one call at the end.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>What a game reported, and whose statistics of which game it changes.</summary>
public readonly record struct ApplyGameStatisticsToUserUseCaseArgs(
    string UserId, string GameId, IReadOnlyList<GamePropertyValue> GameStatistics);

/// <summary>Adds what a game reported to a user's statistics, each property in its own way.</summary>
public interface IApplyGameStatisticsToUserUseCase : ICommand<int, ApplyGameStatisticsToUserUseCaseArgs>;

/// <inheritdoc cref="IApplyGameStatisticsToUserUseCase"/>
public sealed class ApplyGameStatisticsToUserUseCase(
    IGamesPropertiesRepository gamesPropertiesRepository,
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository) : IApplyGameStatisticsToUserUseCase
{
    public int Execute(ApplyGameStatisticsToUserUseCaseArgs args)
    {
        // Both lookups are keyed by property id, and ToDictionary throws if an id occurs twice.
        var properties = gamesPropertiesRepository.GetGamesProperties().ToDictionary(property => property.Id);
        var rows = localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(args.UserId, args.GameId)
            .ToDictionary(row => row.StatisticsItem.GamePropertyValue.GamePropertyId);
        var changes = new List<LocalUserGameStatisticsItem>();
        // The order of the checks decides the log: an Ignore property without a row gives only a
        // message, while a counted one without a row gives a warning. No row is made here.
        foreach (var (propertyId, delta) in args.GameStatistics)
        {
            if (!properties.TryGetValue(propertyId, out var property))
                NBLog.LogPublicWarning($"Edit statistics: property {propertyId} is not exists!");
            else if (property.UpdateMethod == GamePropertyUpdateMethod.Ignore)
                NBLog.LogMessage($"Edit statistics: property {propertyId} ignored.");
            else if (!rows.TryGetValue(propertyId, out var row))
                NBLog.LogPublicWarning($"Edit statistics: user has no property for {propertyId}!");
            else
                changes.Add(Update(row, delta, property.UpdateMethod));
        }

        localUsersGamesStatisticsRepository.UpdateLocalUserGameStatistics(changes);
        return 0;
    }

    private static LocalUserGameStatisticsItem Update(
        LocalUserGameStatisticsItem row, PropertyValue delta, GamePropertyUpdateMethod updateMethod)
    {
        var item = row.StatisticsItem;
        // What delta does depends on the update method, so the result need not be a sum.
        var value = PropertyValueEditor.Update(GetTrustedValue(row), delta, updateMethod);
        return LocalUserGameStatisticsItem.CreateChanged(
            item with { GamePropertyValue = new GamePropertyValue(item.GamePropertyValue.GamePropertyId, value) });
    }

    /// <summary>
    /// A row that fails the check does not block the update: it starts over from a new value of the
    /// same type. If the row held 500 and the game reports 5, the 500 plays no part in the result.
    /// </summary>
    private static PropertyValue GetTrustedValue(LocalUserGameStatisticsItem row)
    {
        var value = row.StatisticsItem.GamePropertyValue.PropertyValue;
        if (LocalUserGameStatisticsItemAuthenticator.IsAuthentic(row))
            return value;

        NBLog.LogWarning($"Edit statistics: {row} is not authentic!");
        return new PropertyValue(value.Type);
    }
}
