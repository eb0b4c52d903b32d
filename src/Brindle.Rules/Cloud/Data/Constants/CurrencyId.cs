namespace Kestrova.Core.Cloud.Data.Constants;

/// <summary>The currencies by the names that travel.</summary>
public static class CurrencyId
{
    public const string Crystals = "crystals";

    public const string Tickets = "tickets";

    public const string Coins = "coins";

    public const string Chips = "chips";

    public const string Cash = "cash";
}
