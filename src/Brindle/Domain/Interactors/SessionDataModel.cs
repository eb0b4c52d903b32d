/*
 * Exposes values of the running session straight from the session repository.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class SessionDataModel : ISessionDataModel
{
    private readonly IBrindleSessionDataRepository _session = new BrindleSessionDataRepository();

    /// <summary>
    /// Callers get the repository's mutable property, so what they set is written there, not to
    /// this model.
    /// </summary>
    public IMutableProperty<BrindleGameId> LastPlayedGame() => _session.LastPlayedGame();

    public IMutableProperty<float> WinnerGameScoreMultiplier() => _session.WinnerGameScoreMultiplier();
}
