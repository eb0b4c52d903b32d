/*
 * Holds one price of a small game: a currency, its icon and an amount.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Models;

/// <summary>What a small game costs.</summary>
public sealed class PaymentViewModel
{
    public CurrencyId Currency { get; set; }

    public string IconPath { get; set; } = "";

    public int Amount { get; set; }
}
