/*
 * Holds the tables that tie texts to enumeration values, shared by the other mappers. A TextMapper
 * reads by exact, case-sensitive match and gives its first argument for any other text, null
 * included. A QueryMapper made by Reversed writes the same pairs the other way and gives null for
 * a value without a pair. Static initializers run in the order they are written, so a table must
 * stand above the query mapper made from it.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;
using Names = Kestrova.Core.Cloud.Data.Constants;

namespace Kestrova.Common.Data.Mappers;

/// <summary>What the server calls the values of the game's enumerations. Use it with <c>using static</c>.</summary>
public static class CloudNames
{
    /// <summary>
    /// Reverses the table kept in CurrencyIdMapper, so one list serves reading and writing; None
    /// and Undefined have no pair and give null.
    /// </summary>
    public static QueryMapper<CurrencyId> CurrencyIdQueryMapper { get; } = CurrencyIdMapper.Texts.Reversed();

    public static TextMapper<ShopItemGroup> ShopItemGroupMapper { get; } = new(
        ShopItemGroup.Undefined,
        ("chips", ShopItemGroup.Chips),
        ("offers", ShopItemGroup.Offers),
        ("tickets", ShopItemGroup.Tickets),
        ("brindle-styles", ShopItemGroup.BrindleStyles),
        ("application-styles", ShopItemGroup.ApplicationStyles));

    /// <summary>
    /// Placed above ShopItemGroupMapper, this would call Reversed on a property that is still null,
    /// and the type would fail to initialize.
    /// </summary>
    public static QueryMapper<ShopItemGroup> ShopItemGroupQueryMapper { get; } = ShopItemGroupMapper.Reversed();

    public static TextMapper<TournamentClass> TournamentClassMapper { get; } = new(
        TournamentClass.Undefined,
        (Names.TournamentClass.Daily, TournamentClass.Daily),
        (Names.TournamentClass.Monthly, TournamentClass.Monthly),
        (Names.TournamentClass.League, TournamentClass.League),
        (Names.TournamentClass.Weekly, TournamentClass.Weekly));

    public static QueryMapper<TournamentClass> TournamentClassQueryMapper { get; } = TournamentClassMapper.Reversed();

    public static TextMapper<MiniGameId> MiniGameIdMapper { get; } = new(
        MiniGameId.Undefined,
        (Names.MiniGameId.AdGame, MiniGameId.AdGame),
        (Names.MiniGameId.Jackpot, MiniGameId.Jackpot),
        (Names.MiniGameId.FreeChips, MiniGameId.FreeChips),
        (Names.MiniGameId.DailyBonus, MiniGameId.DailyBonus));

    public static QueryMapper<MiniGameId> MiniGameIdQueryMapper { get; } = MiniGameIdMapper.Reversed();

    /// <summary>
    /// A player's row with empty or unlisted zone text reads as None.
    /// </summary>
    public static TextMapper<LeagueZone> LeagueZoneMapper { get; } = new(
        LeagueZone.None,
        (Names.LeagueZoneId.Safe, LeagueZone.Safe),
        (Names.LeagueZoneId.Down, LeagueZone.Down),
        (Names.LeagueZoneId.Up, LeagueZone.Up));

    /// <summary>
    /// Any score id but the league score reads as None, so an award that gives no score needs no
    /// special case.
    /// </summary>
    public static TextMapper<ScoreType> ScoreTypeMapper { get; } = new(
        ScoreType.None, (Names.ContentObjectType.LeagueScore, ScoreType.LeagueScore));

    public static TextMapper<CatalogItemType> CatalogItemTypeMapper { get; } = new(
        CatalogItemType.Undefined, ("achievement", CatalogItemType.Achievement), ("style", CatalogItemType.Style));

    public static TextMapper<CatalogItemClass> CatalogItemClassMapper { get; } = new(
        CatalogItemClass.Undefined,
        ("style-brindle", CatalogItemClass.BrindleStyle),
        ("style-application", CatalogItemClass.ApplicationStyle));

    /// <summary>
    /// The names of single games come from GameIdConverter.ToCloud, so a changed cloud name reaches
    /// this table too.
    /// </summary>
    public static TextMapper<GameStatisticsType> GameStatisticsTypeMapper { get; } = new(
        GameStatisticsType.None,
        ("overall", GameStatisticsType.Overall),
        (GameIdConverter.ToCloud(GameId.AllFives), GameStatisticsType.AllFives),
        (GameIdConverter.ToCloud(GameId.Draw), GameStatisticsType.Draw),
        (GameIdConverter.ToCloud(GameId.Block), GameStatisticsType.Block));

    /// <summary>
    /// ChatServiceMessagePrefixMapper reverses this table for sending. A name here must not contain
    /// a colon, since ChatMessageMapper splits a line at the first one.
    /// </summary>
    public static TextMapper<ChatMessageType> ChatMessageTypeMapper { get; } = new(
        ChatMessageType.None,
        ("localized", ChatMessageType.Localized),
        ("custom", ChatMessageType.Custom),
        ("emoji", ChatMessageType.Emoji));

    /// <summary>Tells from its event what a message is about.</summary>
    public static TextMapper<InboxMessageVariant> InboxMessageVariantMapper { get; } = new(
        InboxMessageVariant.Notification,
        (Names.InboxMessageEventId.TourneyEnd, InboxMessageVariant.Tournament),
        (Names.InboxMessageEventId.LeagueEnd, InboxMessageVariant.League),
        (Names.InboxMessageEventId.MissionCompleted, InboxMessageVariant.Mission));
}
