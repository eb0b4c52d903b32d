/*
 * Exposes two sign-in switches whose values belong to ImportDataProvider; nothing is kept here, so
 * reads and writes go straight through to the provider.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class AuthSettingsRepository : IAuthSettingsRepository
{
    private readonly ImportDataProvider _importData = new();

    public bool IsRandomUserAuthEnabled
    {
        get => _importData.IsPlayFabRandomModeEnabled;
        set => _importData.IsPlayFabRandomModeEnabled = value;
    }

    public bool IsIgnorePlayFabAuthEnabled
    {
        get => _importData.IsPlayFabIgnoreModeEnabled;
        set => _importData.IsPlayFabIgnoreModeEnabled = value;
    }
}
