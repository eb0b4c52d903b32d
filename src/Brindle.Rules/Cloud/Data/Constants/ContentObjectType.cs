namespace Kestrova.Core.Cloud.Data.Constants;

/// <summary>What kind of thing a player gets.</summary>
public static class ContentObjectType
{
    public const string Inventory = "inventory";

    public const string Currency = "currency";

    public const string Score = "score";

    public const string LeagueScore = "leagueScore";
}
