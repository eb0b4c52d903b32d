using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <summary>Knows what a place in a ranking wins.</summary>
public static class AwardPrizes
{
    /// <summary>The first award for the place counts, others don't.</summary>
    /// <param name="position">The place, from 1.</param>
    /// <param name="includeInventory">Whether styles and other items count among the prizes.</param>
    public static List<ContentItem> PrizesOf(this List<Award>? awards, int position, bool includeInventory)
    {
        var award = awards?.Find(award => award.Place.InRange(position));
        return award?.Content.FindAll(item => includeInventory || !item.HasCatalogItem) ?? [];
    }
}
