namespace Kestrova.Core.Cloud.Data.Constants;

/// <summary>The mini-games by the names that travel.</summary>
public static class MiniGameId
{
    public const string AdGame = "adCoins";

    public const string Jackpot = "jackpot";

    public const string FreeChips = "freeChips";

    public const string DailyBonus = "dailyBonus";
}
