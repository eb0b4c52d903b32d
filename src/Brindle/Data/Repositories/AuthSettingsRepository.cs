using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class AuthSettingsRepository : IAuthSettingsRepository
{
    public bool IsRandomUserAuthEnabled { get; set; }

    public bool IsIgnorePlayFabAuthEnabled { get; set; }
}
