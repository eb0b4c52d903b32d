/*
 * Holds no state and passes each call to the static SessionDataStorage, so separate instances do
 * not keep separate sessions.
 */
using Kestrova.Common.Data.Shared;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public class SessionDataRepository : ISessionDataRepository
{
    public void StartSession() => SessionDataStorage.StartSession();

    public bool IsFirstSession() => SessionDataStorage.IsFirstSession;

    public int GetSessionId() => SessionDataStorage.SessionId;
}
