namespace Kestrova.Core.Cloud.Forms;

/// <summary>Pays out of the player's wallet.</summary>
public sealed class SpendMoneyForm(string? currencyId, long amount) : OnceOnlyForm
{
    public string? CurrencyId { get; init; } = currencyId;

    public long Amount { get; init; } = amount;
}
