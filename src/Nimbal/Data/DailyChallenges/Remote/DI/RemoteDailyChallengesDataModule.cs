/*
 * Wires the cloud repositories for daily challenges by hand, giving each its mappers and draft
 * commands. The two single-instance providers hold the factories, and the getters return those
 * same providers on each call.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote.DI;

/// <summary>Builds each repository once, over the one cloud storage.</summary>
public sealed class RemoteDailyChallengesDataModule(ICloudCoreModule cloudCoreModule) : IRemoteDailyChallengesDataModule
{
    /// <summary>
    /// Storage is requested inside the factory, not while the module is constructed. A day's
    /// document holds both its result and its saved game, hence two draft commands.
    /// </summary>
    private readonly SingleInstanceProvider<IRemoteDcDaysResultsRepository> _daysResults = new(() =>
        new RemoteDcDaysResultsRepository(
            cloudCoreModule.GetCloudStorageProvider().Provide(),
            new RemoteDcDayResultDocumentIdFromTimestampMapper(),
            new RemoteDcDayResultFromDocumentMapper(),
            new FillOutRemoteDcGameSaveDocumentDraftCommand(),
            new FillOutRemoteDcDayResultDocumentDraftCommand()));

    /// <summary>
    /// The month's state needs a mapper for each direction, one for reading documents and one for
    /// filling drafts, and the two must agree on the values.
    /// </summary>
    private readonly SingleInstanceProvider<IRemoteDcMonthsSummariesRepository> _monthsSummaries = new(() =>
        new RemoteDcMonthsSummariesRepository(
            cloudCoreModule.GetCloudStorageProvider().Provide(),
            new RemoteDcMonthSummaryDocumentIdFromTimestampMapper(),
            new RemoteDcMonthSummaryFromDocumentMapper(new DcMonthStateFromDocumentValueMapper()),
            new FillOutRemoteDcMonthSummaryDocumentDraftCommand(new DocumentValueFromDcMonthStateMapper())));

    public IProvider<IRemoteDcDaysResultsRepository> GetRemoteDcDayResultsRepositoryProvider() => _daysResults;

    public IProvider<IRemoteDcMonthsSummariesRepository> GetRemoteDcMonthsSummariesRepositoryProvider() =>
        _monthsSummaries;
}
