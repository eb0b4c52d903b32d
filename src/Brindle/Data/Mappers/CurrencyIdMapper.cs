/*
 * Reads currency texts without regard to case, by lowering them with the invariant culture before
 * the exact lookup.
 */
using Kestrova.Common.Domain.Entities;
using Names = Kestrova.Core.Cloud.Data.Constants.CurrencyId;

namespace Kestrova.Common.Data.Mappers;

public static class CurrencyIdMapper
{
    /// <summary>
    /// Map finds an entry only if its name is lower case. CloudNames reverses this table for
    /// writing.
    /// </summary>
    internal static TextMapper<CurrencyId> Texts { get; } = new(
        CurrencyId.Undefined,
        (Names.Coins, CurrencyId.Coins),
        (Names.Crystals, CurrencyId.Crystals),
        (Names.Tickets, CurrencyId.Tickets),
        (Names.Chips, CurrencyId.Chips),
        (Names.Cash, CurrencyId.Cash));

    /// <summary>No text is no currency; one that is not known is undefined.</summary>
    public static CurrencyId Map(string? text) => string.IsNullOrEmpty(text) ? CurrencyId.None : Texts.Map(text.ToLowerInvariant());
}
