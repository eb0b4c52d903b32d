/*
 * Turns a server message into an inbox entry: its texts, its subject, its awards, and the
 * tournament or leagues it refers to. Awards are split by content type into scores, items and
 * currencies, one pass of Pick for each.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;

namespace Kestrova.Common.Data.Mappers;

public static class InboxMessageMapper
{
    /// <remarks>What a message brings counts, also where it has nothing to say.</remarks>
    public static InboxMessage Map(MessageData message)
    {
        // Texts and place need HasPayload, while awards need only a payload that is not null, so
        // the two reads stay apart.
        var text = message.HasPayload ? message.Payload : null;
        var awards = message.Payload?.Awards;
        return new(
            message.Id,
            text?.Title ?? "",
            text?.Message ?? "",
            text is { HasAwards: true } ? text.Place.StartPlace : 0,
            CloudNames.InboxMessageVariantMapper.Map(message.EventId),
            Pick(awards, ContentObjectType.Score, static award => new ScoreAmount(ScoreType.LeagueScore, award.Amount)),
            Pick(awards?.Where(static award => award.HasCatalogItem), ContentObjectType.Inventory, static award => CatalogItemMapper.Map(award.CatalogItem!)),
            Pick(awards, ContentObjectType.Currency, static award => new CurrencyAmount(CurrencyIdMapper.Map(award.CurrencyId), award.Amount)),
            message.HasTournamentInfo ? BaseTournamentInfoMapper.Map(message.TourneyInfo) : null,
            message.HasPrevLeagueInfo ? BaseLeagueInfoMapper.Map(message.PrevLeagueInfo) : null,
            message.HasActiveLeagueInfo ? BaseLeagueInfoMapper.Map(message.ActiveLeagueInfo) : null);
    }

    /// <summary>
    /// Null awards give null, but awards without a match give an empty list. For items, the
    /// HasCatalogItem filter runs before the mapping, which dereferences the catalog item.
    /// </summary>
    private static List<T>? Pick<T>(IEnumerable<ContentObjectData>? awards, string contentType, Func<ContentObjectData, T> map) =>
        awards?.Where(award => award.ContentType == contentType).Select(map).ToList();
}
