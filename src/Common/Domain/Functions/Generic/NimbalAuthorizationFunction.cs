using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Finds out who plays, and signs that player in to the cloud.</summary>
public interface INimbalAuthorizationFunction<T>
    where T : NimbalUser
{
    Task<T> Execute();
}

/// <inheritdoc />
public sealed class NimbalAuthorizationFunction<T>(INimbalAuthRepository<T> authRepository) : INimbalAuthorizationFunction<T>
    where T : NimbalUser
{
    public Task<T> Execute() => authRepository.Authorize();
}
