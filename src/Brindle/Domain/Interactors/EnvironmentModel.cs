/*
 * Lists the styles for the application and for the game, read from the environment repository at
 * each call and kept nowhere here.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class EnvironmentModel : IEnvironmentModel
{
    private readonly IBrindleEnvironmentRepository _environment = new BrindleEnvironmentRepository();

    public IReadOnlyList<string> GetApplicationStyles() => _environment.GetApplicationStyles();

    public IReadOnlyList<string> GetBrindleStyles() => _environment.GetBrindleStyles();
}
