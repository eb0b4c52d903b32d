/*
 * Plays the whole Nimbal application for the tests: it returns itself as the games, daily
 * challenges, inventory and catalog service, so what the game stores lands in lists and a
 * dictionary that tests read directly. Storing a save, a result, statistics or a day raises
 * Transactions, and StoreTogether folds what happens inside it into one. Calls that pass through
 * Work throw while IsBroken is set. Members the game tests do not need throw
 * NotSupportedException, so a test that reaches one fails at once.
 */
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Nimbal.Features.Catalog;
using Kestrova.Nimbal.Features.DailyChallenges;
using Kestrova.Nimbal.Features.Games;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Nimbal.Features.Inventory;
using Kestrova.Nimbal.Features.Tournaments;
using Kestrova.Nimbal.Features.Users;
using Kestrova.Nimbal.Features.Wallets;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>The back end's saved games, results, statistics and trophies, in memory.</summary>
public sealed class MemoryBackEnd : INimbalApplication, IGamesService, IDailyChallengesService, IInventoryService, ICatalogService
{
    /// <summary>
    /// Keyed by save id, so a later save under the same id replaces the earlier one.
    /// </summary>
    public Dictionary<string, string> Saves { get; } = [];

    public List<IReadOnlyList<GamePropertyValue>> Results { get; } = [];

    public List<IReadOnlyList<GamePropertyValue>> Statistics { get; } = [];

    /// <summary>
    /// Only ever appended to; a day stored twice has two entries, and GetDailyChallengeGameSave
    /// reads the last.
    /// </summary>
    public List<SaveDailyChallengeResultArgs> Days { get; } = [];

    public List<InventoryItem> Trophies { get; } = [];

    /// <summary>
    /// Looked at on each call of Work, so a test can break the back end and mend it in the middle
    /// of a game.
    /// </summary>
    public bool IsBroken { get; set; }

    /// <summary>How often something was stored that a kill could tear from the rest.</summary>
    public int Transactions { get; private set; }

    public IGamesService GetGamesService() => this;

    public IDailyChallengesService GetDailyChallengesService() => this;

    /// <summary>
    /// Work never returns false; it stands in the condition only to throw when the back end is
    /// broken. An unknown id gives null.
    /// </summary>
    public GameSave? GetGameSave(string saveId) =>
        Work() && Saves.TryGetValue(saveId, out var data) ? new GameSave("me", saveId, saveId, data, 0, 0) : null;

    public void SaveGame(string saveId, string gameId, string data)
    {
        // Comes before the count and the write, so a failed save leaves both as they were.
        Work();
        Transactions++;
        Saves[saveId] = data;
    }

    public void DeleteGameSave(string saveId)
    {
        // Counted even when there is no save under that id.
        Transactions++;
        Saves.Remove(saveId);
    }

    public void SaveGameResult(string gameId, IReadOnlyList<GamePropertyValue> gameStatistics)
    {
        Transactions++;
        Results.Add(gameStatistics);
    }

    public void SaveGameStatistics(string gameId, IReadOnlyList<GamePropertyValue> gameStatistics)
    {
        Work();
        Transactions++;
        Statistics.Add(gameStatistics);
    }

    public void StoreTogether(Action store)
    {
        Work();
        // Remembers the count so that the steps inside are worth one: from 4, three stores lead to
        // 7, and the count is then set to 5. A nested call also ends as one, and an empty action
        // still counts.
        var before = Transactions;
        store();
        Transactions = before + 1;
    }

    public void SaveDailyChallengeResult(SaveDailyChallengeResultArgs args)
    {
        Transactions++;
        Days.Add(args);
    }

    /// <summary>
    /// Takes the newest entry of the day. If that one has no game id the answer is null, even when
    /// an earlier entry of the same day held a game.
    /// </summary>
    public DcGameSave? GetDailyChallengeGameSave(DateTime day) =>
        Days.FindLast(args => args.Day == day) is { GameId: not null } saved
            ? new DcGameSave("me", 0, saved.GameId, saved.GameSaveData, 0, 0)
            : null;

    public Task Initialize(ConfigurationArgs configuration) => throw new NotSupportedException();

    public IInitializationService GetInitializationService() => throw new NotSupportedException();

    public IAuthorizationService GetAuthorizationService() => throw new NotSupportedException();

    public IUsersService GetUsersService() => throw new NotSupportedException();

    public IWalletsService GetWalletsService() => throw new NotSupportedException();

    public ITournamentsService GetTournamentsService() => throw new NotSupportedException();

    public IInventoryService GetInventoryService() => this;

    public ICatalogService GetCatalogService() => this;

    /// <summary>
    /// Ignores both arguments and hands out the live list, so trophies added later also show in a
    /// result a caller has kept.
    /// </summary>
    public Task<IReadOnlyList<InventoryItem>> GetPlayerInventoryItems(DataSource dataSource, string? userId = null) =>
        Task.FromResult<IReadOnlyList<InventoryItem>>(Trophies);

    /// <summary>
    /// Adds a new entry on each call; the same trophy given twice is listed twice and its amounts
    /// are not summed.
    /// </summary>
    public void AddItemToPlayerInventory(string catalogItemId, int amount, string? userId = null) =>
        Trophies.Add(new("me", new(catalogItemId, $"Cups/{catalogItemId}", "achievements", "journey"), amount, 86400, 86400));

    public IReadOnlyList<CatalogItem> GetCatalogItems() => throw new NotSupportedException();

    /// <summary>
    /// Builds the name from both arguments, as in "cup in en", so a test can see from the text
    /// which id and language were asked for.
    /// </summary>
    public CatalogItemInfo GetCatalogItemInfo(string catalogItemId, string? language) => new(catalogItemId, $"{catalogItemId} in {language}", "");

    public void ClearGameResults() => throw new NotSupportedException();

    public void ClearGameResults(DateTime deprecationDate) => throw new NotSupportedException();

    public void ResetGameStatistics() => throw new NotSupportedException();

    public void TakeDailyChallengesReward(DateTime month) => throw new NotSupportedException();

    public Task<IReadOnlyList<DcMonthSummary>> GetDailyChallengesMonthlySummaries(DataSource dataSource) => throw new NotSupportedException();

    public Task<DcMonthSummary> GetDailyChallengesMonthlySummary(DateTime month, DataSource dataSource) => throw new NotSupportedException();

    public Task<IReadOnlyList<DcDayResult>> GetDailyChallengesResults(DateTime month, DataSource dataSource) => throw new NotSupportedException();

    public Task<DcDayResult?> GetDailyChallengeResult(DateTime day, DataSource dataSource) => throw new NotSupportedException();

    /// <summary>
    /// Returns a value rather than nothing so that it can also be used inside an expression.
    /// </summary>
    private bool Work() => IsBroken ? throw new InvalidOperationException("The back end is down.") : true;
}
