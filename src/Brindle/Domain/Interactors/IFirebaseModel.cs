using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The links by which players are led into the game.</summary>
public interface IFirebaseModel
{
    ISource<DynamicLinkPayload> OnReceiveDynamicLink();

    /// <inheritdoc cref="Boundaries.IFirebaseRepository.OnDynamicLinkWaiting"/>
    ISource<DynamicLinkPayload> OnDynamicLinkWaiting();
}
