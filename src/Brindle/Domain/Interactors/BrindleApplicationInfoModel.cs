/*
 * Supplies the information texts and the contact address that the screens show. Most come straight
 * from the application info repository, while the rules also need the winning scores from the
 * configuration. The parameterless constructor wires up the real repositories.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class BrindleApplicationInfoModel(IBrindleConfigRepository config, IApplicationInfoRepository info) : IBrindleApplicationInfoModel
{
    public BrindleApplicationInfoModel() : this(new BrindleConfigRepository(), new ApplicationInfoRepository())
    {
    }

    /// <summary>
    /// The scores go by position, as All Fives, Draw and Block; swapping two would put wrong
    /// numbers into the rules.
    /// </summary>
    public string GetBrindleRules() => info.GetBrindleRules(
        config.GetGameWinScore(BrindleGameId.AllFives), config.GetGameWinScore(BrindleGameId.Draw), config.GetGameWinScore(BrindleGameId.Block));

    /// <summary>
    /// A ConfigModel over the same configuration is made for each call.
    /// </summary>
    public string GetContactUsUrl() => new ConfigModel(config).GetContactUsUrl();

    public string GetLobbyInfo() => info.GetLobbyInfo();

    public string GetShopInfo() => info.GetShopInfo();

    public string GetLeaderboardInfo() => info.GetLeaderboardInfo();

    public string GetLeagueInfo() => info.GetLeagueInfo();

    public string GetProfileInfo() => info.GetProfileInfo();

    public string GetAchievementsInfo() => info.GetAchievementsInfo();

    public string GetInventoryInfo() => info.GetInventoryInfo();

    public string GetLeagueTurneyInfo() => info.GetLeagueTurneyInfo();
}
