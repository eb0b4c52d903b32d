/*
 * Passes on two link streams of the Firebase repository, one for links received and one for links
 * waiting, without filtering or storing anything.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class FirebaseModel : IFirebaseModel
{
    private readonly IFirebaseRepository _firebase = new FirebaseRepository();

    public ISource<DynamicLinkPayload> OnReceiveDynamicLink() => _firebase.OnReceiveDynamicLink();

    public ISource<DynamicLinkPayload> OnDynamicLinkWaiting() => _firebase.OnDynamicLinkWaiting();
}
