using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class ApplicationInfoRepository : IApplicationInfoRepository
{
    public string GetBrindleRules(int allFiveWinScore, int drawWinScore, int blockWinScore) => throw new NotImplementedException();

    public string GetLobbyInfo() => throw new NotImplementedException();

    public string GetShopInfo() => throw new NotImplementedException();

    public string GetLeaderboardInfo() => throw new NotImplementedException();

    public string GetLeagueInfo() => throw new NotImplementedException();

    public string GetProfileInfo() => throw new NotImplementedException();

    public string GetAchievementsInfo() => throw new NotImplementedException();

    public string GetInventoryInfo() => throw new NotImplementedException();

    public string GetLeagueTurneyInfo() => throw new NotImplementedException();
}
