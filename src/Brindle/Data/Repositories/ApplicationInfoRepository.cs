/*
 * Supplies the explanatory texts of the screens, looked up by StringId at each call. Most come
 * back as they are found. The rules are a template first, whose placeholders are filled with the
 * names of three variants and their winning scores.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>The screens explain themselves.</remarks>
public sealed class ApplicationInfoRepository : IApplicationInfoRepository
{
    /// <summary>
    /// The closing brace belongs to each placeholder, so "{f}" does not match the start of
    /// "{fives}" and the names and scores can share first letters. A placeholder missing from the
    /// text is simply not replaced.
    /// </summary>
    public string GetBrindleRules(int allFiveWinScore, int drawWinScore, int blockWinScore) => StringId.BrindleRulesText.ToText()
        .Replace("{fives}", StringId.AllFivesGameName.ToText(), StringComparison.Ordinal)
        .Replace("{draw}", StringId.DrawGameName.ToText(), StringComparison.Ordinal)
        .Replace("{block}", StringId.BlockGameName.ToText(), StringComparison.Ordinal)
        .Replace("{f}", allFiveWinScore.ToReadableNumber(), StringComparison.Ordinal)
        .Replace("{d}", drawWinScore.ToReadableNumber(), StringComparison.Ordinal)
        .Replace("{b}", blockWinScore.ToReadableNumber(), StringComparison.Ordinal);

    public string GetLobbyInfo() => StringId.LobbyInfoText.ToText();

    public string GetShopInfo() => StringId.ShopInfoText.ToText();

    public string GetLeaderboardInfo() => StringId.LeaderboardInfoText.ToText();

    public string GetLeagueInfo() => StringId.LeagueInfoText.ToText();

    public string GetProfileInfo() => StringId.ProfileInfoText.ToText();

    public string GetAchievementsInfo() => StringId.AchievementsInfoText.ToText();

    public string GetInventoryInfo() => StringId.StylesInfoText.ToText();

    public string GetLeagueTurneyInfo() => StringId.LeagueCupInfoText.ToText();
}
