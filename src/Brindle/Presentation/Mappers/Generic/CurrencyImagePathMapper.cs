/*
 * Picks the sprite path for a currency, in a single or a "many" version, so Chips with many set
 * gives "Sprites/ChipsMany". Other currencies share one fallback name whatever the flag.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class CurrencyImagePathMapper : ResourcesPathMapper, ICurrencyImagePathMapper
{
    public static ICurrencyImagePathMapper Default { get; } = new CurrencyImagePathMapper();

    public string Map(CurrencyId currency, bool many) => GetResourcesPath("Sprites", currency switch
    {
        CurrencyId.Tickets => many ? "TicketsMany" : "Ticket",
        CurrencyId.Chips => many ? "ChipsMany" : "Chip",
        _ => "unknow",
    });
}
