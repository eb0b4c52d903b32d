using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells where a currency's picture lies: one piece of it, or many.</summary>
public interface ICurrencyImagePathMapper
{
    string Map(CurrencyId currency, bool many);
}
