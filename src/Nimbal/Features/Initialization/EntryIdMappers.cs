/*
 * Translates the enum values of the configuration into the string ids that the database's scheme
 * classes define. The gateways for game properties and tournaments call these mappers while they
 * write their rows. A value without an arm throws, which ends that Write before its asset's hash
 * is noted. A new enum member therefore needs an arm here as well.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>The id under which the database knows a kind of value.</summary>
public sealed class PropertyTypeEntryIdMapper : IMapper<GamePropertyTypeId, string>
{
    /// <summary>
    /// Fills GAME_PROPERTY_TYPE_ID. The last arm is reachable from a file too, since the enum
    /// converter also accepts numbers: a type given as 9 parses and is refused only here.
    /// </summary>
    public string Map(GamePropertyTypeId input) => input switch
    {
        GamePropertyTypeId.Integer => GamesPropertiesTypesScheme.Ids.IntegerId,
        GamePropertyTypeId.BigInteger => GamesPropertiesTypesScheme.Ids.BigIntegerId,
        GamePropertyTypeId.Double => GamesPropertiesTypesScheme.Ids.DoubleId,
        GamePropertyTypeId.String => GamesPropertiesTypesScheme.Ids.StringId,
        GamePropertyTypeId.Long => GamesPropertiesTypesScheme.Ids.LongId,
        _ => throw new ArgumentException($"{input} is not supported for mapping!"),
    };
}

/// <summary>The id under which the database knows an update method.</summary>
public sealed class PropertyUpdateMethodEntryIdMapper : IMapper<GamePropertyUpdateMethodId, string>
{
    /// <summary>
    /// Fills GAME_PROPERTY_UPDATE_METHOD_ID. Ignore is a method with an id of its own, not a
    /// missing value.
    /// </summary>
    public string Map(GamePropertyUpdateMethodId input) => input switch
    {
        GamePropertyUpdateMethodId.Ignore => GamesPropertiesUpdateMethodsScheme.Ids.IgnoreId,
        GamePropertyUpdateMethodId.Sum => GamesPropertiesUpdateMethodsScheme.Ids.SumId,
        GamePropertyUpdateMethodId.Min => GamesPropertiesUpdateMethodsScheme.Ids.MinId,
        GamePropertyUpdateMethodId.Max => GamesPropertiesUpdateMethodsScheme.Ids.MaxId,
        GamePropertyUpdateMethodId.Last => GamesPropertiesUpdateMethodsScheme.Ids.LastId,
        _ => throw new ArgumentException($"{input} is not supported for mapping!"),
    };
}

/// <summary>The id under which the database knows a kind of reward.</summary>
public sealed class RewardTypeEntryIdMapper : IMapper<RewardTypeId, string>
{
    /// <summary>
    /// Gives only the kind of the reward; the id of the item or currency itself goes into the row
    /// separately.
    /// </summary>
    public string Map(RewardTypeId input) => input switch
    {
        RewardTypeId.CatalogItem => RewardsTypesScheme.Ids.CatalogItemId,
        RewardTypeId.Currency => RewardsTypesScheme.Ids.CurrencyId,
        _ => throw new ArgumentException($"{input} is not supported for mapping!"),
    };
}

/// <summary>The id under which the database knows a sorting order.</summary>
public sealed class TournamentLeaderboardSortingOrderEntryIdMapper : IMapper<TournamentLeaderboardSortingOrderId, string>
{
    /// <summary>
    /// Fills TOURNAMENT_LEADERBOARD_SORTING_ORDER_ID, one id for each direction.
    /// </summary>
    public string Map(TournamentLeaderboardSortingOrderId input) => input switch
    {
        TournamentLeaderboardSortingOrderId.Asc => TournamentsLeaderboardsSortingOrdersScheme.Ids.AscId,
        TournamentLeaderboardSortingOrderId.Desc => TournamentsLeaderboardsSortingOrdersScheme.Ids.DescId,
        _ => throw new ArgumentException($"{input} is not supported for mapping!"),
    };
}
