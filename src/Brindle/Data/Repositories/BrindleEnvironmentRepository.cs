/*
 * Passes on the lists of application and tile styles that BrindleEnvironment holds, so that
 * callers need only the interface.
 */
using Kestrova.Common.Data.Environment;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class BrindleEnvironmentRepository : IBrindleEnvironmentRepository
{
    public IReadOnlyList<string> GetApplicationStyles() => BrindleEnvironment.ApplicationStyles;

    public IReadOnlyList<string> GetBrindleStyles() => BrindleEnvironment.BrindleStyles;
}
