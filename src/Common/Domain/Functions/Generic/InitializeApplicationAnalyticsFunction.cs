using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Starts the services that hear how the game is played. One that fails is logged and holds up no other; the task never fails.</summary>
public interface IInitializeApplicationAnalyticsFunction
{
    Task Execute();
}

/// <inheritdoc />
public sealed class InitializeApplicationAnalyticsFunction(
    IAppmetricaRepository appmetricaRepository,
    IFirebaseRepository firebaseRepository,
    IFacebookRepository facebookRepository,
    IConfigRepository configRepository) : IInitializeApplicationAnalyticsFunction
{
    public async Task Execute()
    {
        await Try(() =>
        {
            appmetricaRepository.Initialize(configRepository.GetAppMetricsApiKey());
            return Task.CompletedTask;
        });
        await Task.WhenAll(Try(firebaseRepository.Initialize), Try(facebookRepository.Initialize));
    }

    private static async Task Try(Func<Task> start)
    {
        try
        {
            await start();
        }
        catch (Exception exception)
        {
            Log.Warning($"InitializeApplicationAnalyticsFunction: Error {exception.Message}");
            Log.Error(exception);
        }
    }
}
