/*
 * Reads the attribution key and the store id from the configuration when called, and hands both to
 * the attribution repository; nothing is caught, so an exception reaches the caller.
 */
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Starts the attribution service.</summary>
public interface IInitializeAppsflyerFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class InitializeAppsflyerFunction(
    IAppsflyerRepository appsflyerRepository, IConfigRepository configRepository) : IInitializeAppsflyerFunction
{
    public void Execute() => appsflyerRepository.Initialize(configRepository.GetAttributionDevKey(), configRepository.GetAppStoreAppId());
}
