using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Models;

/// <summary>A prize as the cards of the small games show it.</summary>
public sealed class PrizeViewModel
{
    public string Id { get; set; } = "";

    public CurrencyId Currency { get; set; }

    public string IconPath { get; set; } = "";

    public int Amount { get; set; }
}
