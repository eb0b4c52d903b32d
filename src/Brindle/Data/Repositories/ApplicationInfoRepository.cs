using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>The screens explain themselves.</remarks>
public sealed class ApplicationInfoRepository : IApplicationInfoRepository
{
    public string GetBrindleRules(int allFiveWinScore, int drawWinScore, int blockWinScore) => "";

    public string GetLobbyInfo() => StringId.LobbyInfoText.ToText();

    public string GetShopInfo() => StringId.ShopInfoText.ToText();

    public string GetLeaderboardInfo() => StringId.LeaderboardInfoText.ToText();

    public string GetLeagueInfo() => "";

    public string GetProfileInfo() => StringId.ProfileInfoText.ToText();

    public string GetAchievementsInfo() => StringId.AchievementsInfoText.ToText();

    public string GetInventoryInfo() => StringId.StylesInfoText.ToText();

    public string GetLeagueTurneyInfo() => "";
}
