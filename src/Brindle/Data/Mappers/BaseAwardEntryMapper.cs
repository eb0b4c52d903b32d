/*
 * Turns one awarded item and its places into a row in which at most one of the three ids is
 * filled.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;

namespace Kestrova.Common.Data.Mappers;

/// <summary>What leagues and tournaments award alike.</summary>
public static class BaseAwardEntryMapper
{
    public static BaseAwardEntry Map(ContentObjectData content, PlaceData place)
    {
        // Begins with all ids empty; an unknown content type leaves them so and keeps only places
        // and amount.
        var award = new BaseAwardEntry(place.StartPlace, place.EndPlace, CatalogItemId: "", CurrencyId: "", ScoreId: "", content.Amount);
        return content.ContentType switch
        {
            ContentObjectType.LeagueScore => award with { ScoreId = ContentObjectType.LeagueScore },
            ContentObjectType.Currency => award with { CurrencyId = content.CurrencyId ?? "" },
            ContentObjectType.Inventory => award with { CatalogItemId = content.CatalogItem?.Id ?? "" },
            ContentObjectType.Score => award with { ScoreId = content.ScoreId ?? "" },
            _ => award,
        };
    }
}
