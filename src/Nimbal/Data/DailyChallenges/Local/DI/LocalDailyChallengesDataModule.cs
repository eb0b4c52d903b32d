/*
 * Wires the local repositories for daily challenges to the database and to the mappers that read
 * their rows. Each field holds a provider with its own factory, and the matching getter returns
 * that field, so callers share the provider. The factories ask the same database core module for
 * the database.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local.DI;

/// <summary>Builds each repository once, over the one database.</summary>
public sealed class LocalDailyChallengesDataModule(IDatabaseCoreModule databaseCoreModule) : ILocalDailyChallengesDataModule
{
    /// <summary>
    /// Needs mappers in both directions: the cursor mapper turns a stored state id into a
    /// DcMonthState, and the other serves the rows that this repository writes.
    /// </summary>
    private readonly SingleInstanceProvider<ILocalDcMonthsResultsRepository> _monthsResults = new(() =>
        new LocalDcMonthsResultsRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new LocalDcMonthResultFromCursorMapper(new DcMonthStateFromEntryIdMapper()),
            new MonthStateEntryIdFromDcMonthStateMapper()));

    private readonly SingleInstanceProvider<ILocalDcUsersMonthsRewardsRepository> _usersMonthsRewards = new(() =>
        new LocalDcUsersMonthsRewardsRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(), new LocalDcUserMonthRewardFromCursorMapper()));

    private readonly SingleInstanceProvider<ILocalDcDaysResultsRepository> _daysResults = new(() =>
        new LocalDcDaysResultsRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(), new LocalDcDayResultFromCursorMapper()));

    /// <summary>
    /// A saved game needs the result of its day, so callers store through _daysResults before they
    /// store here.
    /// </summary>
    private readonly SingleInstanceProvider<ILocalDcGamesSavesRepository> _gameSaves = new(() =>
        new LocalDcGamesSavesRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(), new LocalDcGameSaveFromCursorMapper()));

    /// <summary>
    /// A summary contains a month's result, so its mapper is given a result mapper, which in turn
    /// needs the state mapper. Flagging summaries dirty also flags the results and rewards that
    /// _monthsResults and _usersMonthsRewards deal with.
    /// </summary>
    private readonly SingleInstanceProvider<ILocalDcMonthsSummariesRepository> _monthsSummaries = new(() =>
        new LocalDcMonthsSummariesRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new LocalDcMonthSummaryFromCursorMapper(
                new LocalDcMonthResultFromCursorMapper(new DcMonthStateFromEntryIdMapper()))));

    /// <summary>
    /// Serves the configured months and their rewards, which belong to no user, unlike the other
    /// repositories here.
    /// </summary>
    private readonly SingleInstanceProvider<IDcMonthsRepositorty> _months = new(() =>
        new DcMonthsRepositorty(databaseCoreModule.GetDatabaseProvider().Provide(), new DcMonthFromCursorMapper()));

    public IProvider<ILocalDcMonthsResultsRepository> GetLocalDcMonthsResultsRepositoryProvider() => _monthsResults;

    public IProvider<ILocalDcUsersMonthsRewardsRepository> GetLocalDcUsersMonthsRewardsRepositoryProvider() =>
        _usersMonthsRewards;

    public IProvider<ILocalDcDaysResultsRepository> GetLocalDcDaysResultsRepositoryProvider() => _daysResults;

    public IProvider<ILocalDcGamesSavesRepository> GetLocalDcGameSavesRepositoryProvider() => _gameSaves;

    public IProvider<ILocalDcMonthsSummariesRepository> GetLocalDcMonthsSummariesRepositoryProvider() => _monthsSummaries;

    public IProvider<IDcMonthsRepositorty> GetDcMonthsRepositortyProvider() => _months;
}
