using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Pays out of the player's wallet.</summary>
public sealed class SpendMoneyForm(string? currencyId, long amount) : OnceOnlyForm
{
    public string? CurrencyId { get; init; } = currencyId;

    public long Amount { get; init; } = amount;

    /// <summary>One of <see cref="Data.Constants.SpendPurpose"/>; none for a game.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? Purpose { get; init; }
}
