/*
 * Signs players in and out against the local server and keeps the resulting session in the device
 * state, from which the current account is read. Server calls pass through the cloud's conditions,
 * and the device changes once the server has answered, except on sign-out, which clears the device
 * first. Entering an account also wakes the outbox, because unsent batches wait under the account
 * id they were written for.
 */
using Kestrova.Engine;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>The device's session with the local cloud.</summary>
internal sealed class LocalAccounts(LocalCloud cloud) : ICloudAccounts
{
    public CloudAccount? Current => Session?.Account;

    public StoredSession? Session => cloud.Device.Read(device => device.Session);

    /// <remarks>A late answer takes nobody's place who has signed in meanwhile.</remarks>
    public async Task SignInAnonymously()
    {
        var session = await cloud.Conditions.Call(cloud.Server.CreateAccount).ConfigureAwait(false);
        Enter(device => device.Session ??= session);
    }

    public async Task SignIn(CloudCredential credential)
    {
        var session = await cloud.Conditions.Call(() => cloud.Server.SignIn(credential)).ConfigureAwait(false);
        Enter(device => device.Session = session);
    }

    public Task Link(CloudCredential credential) => Update(session => cloud.Server.Link(session, credential));

    public Task Reauthenticate(CloudCredential credential) => Update(session => cloud.Server.Reauthenticate(session, credential));

    public async Task RefreshToken()
    {
        // Taken before the call, since another session may be stored by the time a refusal
        // arrives; Leave then finds a different secret and lets that one be. With nobody signed in
        // this is null, Update throws the same code, and Leave changes nothing.
        var session = Session;
        try
        {
            await Update(cloud.Server.Refresh).ConfigureAwait(false);
        }
        catch (CloudException error) when (error.Code == CloudErrorCode.Unauthenticated)
        {
            Leave(session, isGone: true);
            throw;
        }
    }

    public Task UpdateProfile(string displayName, Uri? photo) =>
        Update(session => cloud.Server.UpdateProfile(session, displayName, photo));

    public void SignOut()
    {
        var session = Session;
        // The device forgets the session before the server is told, so signing out takes effect at
        // once, even offline.
        Leave(session);
        if (session is not null)
            CloseSession(session).Forget();
    }

    public async Task Delete()
    {
        var session = Required();
        await cloud.Conditions.Call(() => cloud.Server.DeleteAccount(session)).ConfigureAwait(false);
        Leave(session, isGone: true);
    }

    private async Task Update(Func<StoredSession, CloudAccount> call)
    {
        var session = Required();
        var account = await cloud.Conditions.Call(() => call(session)).ConfigureAwait(false);
        cloud.Device.Change(device =>
        {
            // The secret identifies the session the answer belongs to. After a sign-out or a
            // change of account during the call it no longer matches, and the answer is dropped.
            if (device.Session?.Secret == session.Secret)
                device.Session = session with { Account = account };
        });
    }

    private void Enter(Action<DeviceState> change)
    {
        cloud.Device.Change(change);
        cloud.Outbox.Send();
    }

    /// <summary>
    /// With isGone the account's unsent batches and the remembered people behind its identities go
    /// too. A plain sign-out keeps both, so the batches can be sent when the account returns.
    /// </summary>
    private void Leave(StoredSession? session, bool isGone = false) => cloud.Device.Change(device =>
    {
        if (isGone && session is not null)
        {
            device.Pending.RemoveAll(batch => batch.AccountId == session.Account.Id);
            device.People.RemoveAll(person => session.Account.Identities.Any(each => (each.ProviderId, each.Email) == (person.ProviderId, person.Email)));
        }

        if (device.Session?.Secret == session?.Secret)
            device.Session = null;
    });

    private async Task CloseSession(StoredSession session)
    {
        try
        {
            await cloud.Conditions.Call(() => cloud.Server.CloseSession(session)).ConfigureAwait(false);
        }
        catch (CloudException error)
        {
            // The device has forgotten the secret already, so nobody can use the session any more.
            EngineLog.Info($"The cloud session stays open: {error.Message}");
        }
    }

    private StoredSession Required() =>
        Session ?? throw new CloudException(CloudErrorCode.Unauthenticated, "No account is signed in");
}
