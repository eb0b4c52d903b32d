/*
 * Builds the three cloud repositories of users and hands out a provider for each. The constructor
 * only describes how a repository is made, as a factory kept by a provider field, and the getters
 * return those fields, so repeated calls give the same provider. The repositories have the cloud
 * module in common but no helpers, since each factory makes its own commands and mappers.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Users.Remote;

namespace Kestrova.Nimbal.Data.Users.DI;

/// <summary>Hands out what the cloud knows of users.</summary>
public interface IRemoteUsersDataModule
{
    IProvider<IRemoteUsersRepository> GetRemoteUsersRepositoryProvider();

    IProvider<IRemoteUsersProfilesRepository> GetRemoteUsersGamesProfilesRepository();

    IProvider<IRemoteUsersGamesStatisticsRepository> GetRemoteUserGameStatisticsRepository();
}

/// <inheritdoc cref="IRemoteUsersDataModule"/>
public sealed class RemoteUsersDataModule : IRemoteUsersDataModule
{
    private readonly SingleInstanceProvider<IRemoteUsersRepository> _remoteUsersRepositoryProvider;
    private readonly SingleInstanceProvider<IRemoteUsersProfilesRepository> _remoteUsersProfilesRepositoryProvider;
    private readonly SingleInstanceProvider<IRemoteUsersGamesStatisticsRepository> _remoteUsersGamesStatisticsRepositoryProvider;

    public RemoteUsersDataModule(ICloudCoreModule cloudCoreModule)
    {
        // The storage is fetched inside the factory, so the provider decides when the cloud module
        // is asked for it. The factory holds on to the module for as long as the provider keeps
        // the factory.
        _remoteUsersRepositoryProvider = new(() => new RemoteUsersRepository(
            cloudCoreModule.GetCloudStorageProvider().Provide(),
            new FillOutRemoteUserDocumentDraftCommand(),
            new RemoteUserFromDocumentMapper()));
        // This repository both writes and reads statistics: values go out through the serializer
        // and come back through the deserializer at the bottom of the mapper chain, so a change to
        // the stored form of a value concerns both.
        _remoteUsersProfilesRepositoryProvider = new(() => new RemoteUsersProfilesRepository(
            cloudCoreModule.GetCloudStorageProvider().Provide(),
            new FillOutRemoteUserDocumentDraftCommand(),
            new FillOutRemoteUserGameStatisticsDocumentDraftCommand(new PropertyValueToDocumentValueSerializer()),
            new RemoteUserProfileFromDocumentMapper(
                new RemoteUserFromDocumentMapper(),
                new RemoteUserGameStatisticsItemFromDocumentMapper(
                    new UserGameStatisticsItemMapper(new DocumentValueDeserializer())))));
        // Takes no mapper, only the two commands that fill drafts. It uses the same serializer
        // type as the profiles repository, so both write values in one form.
        _remoteUsersGamesStatisticsRepositoryProvider = new(() => new RemoteUsersGamesStatisticsRepository(
            cloudCoreModule.GetCloudStorageProvider().Provide(),
            new FillOutRemoteUserDocumentDraftCommand(),
            new FillOutRemoteUserGameStatisticsDocumentDraftCommand(new PropertyValueToDocumentValueSerializer())));
    }

    public IProvider<IRemoteUsersRepository> GetRemoteUsersRepositoryProvider() => _remoteUsersRepositoryProvider;

    public IProvider<IRemoteUsersProfilesRepository> GetRemoteUsersGamesProfilesRepository() =>
        _remoteUsersProfilesRepositoryProvider;

    public IProvider<IRemoteUsersGamesStatisticsRepository> GetRemoteUserGameStatisticsRepository() =>
        _remoteUsersGamesStatisticsRepositoryProvider;
}
