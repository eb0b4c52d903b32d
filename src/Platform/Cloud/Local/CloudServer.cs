using Kestrova.Engine;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>The server side of the local cloud: what a caller may do is decided here, over the shared store.</summary>
internal sealed class CloudServer(CloudStore store, TimeProvider? time)
{
    private const int RememberedBatches = 1024;
    private static readonly TimeSpan s_tokenLife = TimeSpan.FromHours(1);

    private DateTime Now => (time ?? WallClock.Source).GetUtcNow().UtcDateTime;

    public bool IsUsable()
    {
        try
        {
            return store.Read(_ => true);
        }
        catch (CloudException)
        {
            return false;
        }
    }

    public StoredSession CreateAccount() => store.Change(state => OpenSession(state, AddAccount(state, null)));

    public StoredSession SignIn(CloudCredential credential) => store.Change(state =>
    {
        var identity = Identify(state, credential, mayBeNew: credential is not EmailCredential);
        return OpenSession(state, FindOwner(state, identity) ?? AddAccount(state, identity));
    });

    public CloudAccount Link(StoredSession session, CloudCredential credential) => store.Change(state =>
    {
        var account = Authenticate(state, session);
        if (account.Identities.Exists(each => each.ProviderId == credential.ProviderId))
            throw new CloudException(CloudErrorCode.ProviderAlreadyLinked, "The account already has such a credential");

        var identity = Identify(state, credential, mayBeNew: true);
        if (FindOwner(state, identity) is not null)
            throw new CloudException(CloudErrorCode.CredentialAlreadyInUse, "The credential belongs to another account");
        account.Identities.Add(identity);
        return View(session.Account.Id, account);
    });

    public CloudAccount Reauthenticate(StoredSession session, CloudCredential credential) => store.Read(state =>
    {
        var account = Authenticate(state, session);
        var identity = Identify(state, credential, mayBeNew: false);
        return FindOwner(state, identity) == session.Account.Id
            ? View(session.Account.Id, account)
            : throw new CloudException(CloudErrorCode.WrongCredential, "The credential belongs to another account");
    });

    public CloudAccount Refresh(StoredSession session) =>
        store.Read(state => View(session.Account.Id, Authenticate(state, session)));

    public CloudAccount UpdateProfile(StoredSession session, string displayName, Uri? photo) => store.Change(state =>
    {
        var account = Authenticate(state, session);
        account.DisplayName = displayName;
        account.Photo = photo;
        return View(session.Account.Id, account);
    });

    public bool CloseSession(StoredSession session) =>
        store.Change(state => Authenticate(state, session).Sessions.Remove(Secret.Hash(session.Secret)));

    /// <remarks>The people who could enter it are known to this game alone, so they go as well, unless they have another account.</remarks>
    public bool DeleteAccount(StoredSession session) => store.Change(state =>
    {
        var account = Authenticate(state, session);
        state.Accounts[session.Account.Id] = new StoredAccount { IsDeleted = true };
        foreach (var identity in account.Identities.Where(identity => FindOwner(state, identity) is null))
            state.People.Remove(identity.Subject);
        return true;
    });

    /// <summary>Registers somebody with a sign-in provider, or recognises them, and tells the device how to do so again.</summary>
    public RememberedPerson EnterPerson(string providerId, IdentityAnswer answer) => store.Change(state =>
    {
        var (id, person) = answer switch
        {
            RegisterIdentity register => AddPerson(state, providerId, register),
            EnterIdentity enter => FindPerson(state, providerId, enter),
            _ => throw new CloudException(CloudErrorCode.WrongCredential, "This device does not know the person"),
        };
        var secret = Secret.Create();
        person.Devices.Add(Secret.Hash(secret));
        return new RememberedPerson(id, providerId, person.Name, person.Email, secret);
    });

    /// <summary>Issues a token that proves a person's identity to one audience for an hour.</summary>
    public string IssueToken(RememberedPerson remembered, string audience) => store.Change(state =>
    {
        FindRemembered(state, remembered.ProviderId, remembered);
        foreach (var (hash, _) in state.Tokens.Where(token => token.Value.Expires <= Now).ToList())
            state.Tokens.Remove(hash);

        var secret = Secret.Create();
        state.Tokens[Secret.Hash(secret)] = new StoredToken(remembered.ProviderId, remembered.Id, audience, Now + s_tokenLife);
        return secret;
    });

    public List<CloudDocument> Read(StoredSession? session, CloudQuery query, string? id, IReadOnlyList<PendingBatch> pending) => store.Read(state =>
    {
        Authenticate(state, session);
        if (!AccessRules.CanRead(session!.Account.Id, query.Collection, state.Accounts.GetValueOrDefault))
            throw Denied(query.Collection);

        var documents = DocumentsWith(state, query.Collection, pending);
        return id is null
            ? QueryRunner.Run(query, documents)
            : documents.TryGetValue(id, out var document) ? [document] : [];
    });

    /// <summary>Applies a batch, all of it or nothing, and only once however often it is sent.</summary>
    public bool Apply(StoredSession session, PendingBatch batch) => store.Change(state =>
    {
        Authenticate(state, session);
        if (state.AppliedBatches.Contains(batch.Id))
            return false;
        foreach (var write in batch.Writes)
        {
            if (!AccessRules.CanWrite(session.Account.Id, write.Collection, write.Id, state.Accounts.ContainsKey))
                throw Denied($"{write.Collection}/{write.Id}");
            if (write.Condition is { } condition && !Holds(state, write, condition))
                throw new CloudException(CloudErrorCode.Conflict, $"{write.Collection}/{write.Id} has changed");
        }

        Apply(state, batch.Writes);
        state.AppliedBatches.Add(batch.Id);
        if (state.AppliedBatches.Count > RememberedBatches)
            state.AppliedBatches.RemoveAt(0);
        return true;
    });

    /// <summary>Writes as the service itself, which owns what players may only read.</summary>
    public bool ApplyAsServer(List<StoredWrite> writes) => store.Change(state =>
    {
        Apply(state, writes);
        return true;
    });

    private void Apply(CloudState state, List<StoredWrite> writes)
    {
        var now = Now;
        foreach (var write in writes)
        {
            if (!state.Documents.TryGetValue(write.Collection, out var documents))
                state.Documents[write.Collection] = documents = [];
            documents[write.Id] = Merge(documents.GetValueOrDefault(write.Id), write, now);
        }
    }

    private Dictionary<string, CloudDocument> DocumentsWith(CloudState state, string collection, IReadOnlyList<PendingBatch> pending)
    {
        var documents = TournamentCalendar.GetDocuments(collection, Now);
        foreach (var (id, fields) in state.Documents.GetValueOrDefault(collection, []))
            documents[id] = new CloudDocument(id, fields);
        var writes = pending.Where(batch => !state.AppliedBatches.Contains(batch.Id))
            .SelectMany(batch => batch.Writes)
            .Where(write => write.Collection == collection);
        foreach (var write in writes)
        {
            var fields = Merge(documents.GetValueOrDefault(write.Id)?.Fields, write, null);
            documents[write.Id] = new CloudDocument(write.Id, fields, HasPendingWrites: true);
        }

        return documents;
    }

    private static CloudFields Merge(CloudFields? stored, StoredWrite write, DateTime? now)
    {
        var fields = write.Fields.WithServerTime(now);
        return write.Merge && stored is not null ? stored.MergedWith(fields) : fields;
    }

    private static bool Holds(CloudState state, StoredWrite write, CloudCondition condition)
    {
        var fields = state.Documents.GetValueOrDefault(write.Collection, []).GetValueOrDefault(write.Id, []);
        return (fields.TryFind(condition.Path, out var value) ? value as string : null) is { } text
            ? text == condition.Text
            : condition.Text.Length == 0;
    }

    private static CloudException Denied(string path) =>
        new(CloudErrorCode.PermissionDenied, $"The account may not use {path}");

    private static StoredAccount Authenticate(CloudState state, StoredSession? session)
    {
        if (session is not null
            && state.Accounts.TryGetValue(session.Account.Id, out var account)
            && account.Sessions.Contains(Secret.Hash(session.Secret)))
            return account;
        throw new CloudException(CloudErrorCode.Unauthenticated, "No account is signed in, or it is gone");
    }

    private static string AddAccount(CloudState state, StoredIdentity? identity)
    {
        var id = Secret.CreateId();
        var account = new StoredAccount { DisplayName = identity?.DisplayName, Photo = identity?.Photo };
        if (identity is not null)
            account.Identities.Add(identity);
        state.Accounts[id] = account;
        return id;
    }

    private static StoredSession OpenSession(CloudState state, string accountId)
    {
        var secret = Secret.Create();
        var account = state.Accounts[accountId];
        account.Sessions.Add(Secret.Hash(secret));
        return new StoredSession(secret, View(accountId, account));
    }

    private static CloudAccount View(string id, StoredAccount account) => new(
        id,
        account.DisplayName,
        account.Identities.Find(each => each.Email is not null)?.Email,
        account.Photo,
        [.. account.Identities.Select(each => new CloudIdentity(each.ProviderId, each.DisplayName, each.Email, each.Photo))]);

    private static string? FindOwner(CloudState state, StoredIdentity identity) => state.Accounts
        .Where(account => account.Value.Identities.Exists(each => each.ProviderId == identity.ProviderId && each.Subject == identity.Subject))
        .Select(account => account.Key)
        .FirstOrDefault();

    private StoredIdentity Identify(CloudState state, CloudCredential credential, bool mayBeNew) => credential switch
    {
        GoogleCredential google => IdentifyByToken(state, google.ProviderId, google.AccountToken, google.WebClientId),
        FacebookCredential facebook => IdentifyByToken(state, facebook.ProviderId, facebook.AccessToken, ""),
        EmailCredential email => IdentifyByPassword(state, email, mayBeNew),
        _ => throw new CloudException(CloudErrorCode.InvalidArgument, $"Unknown provider {credential.ProviderId}"),
    };

    private StoredIdentity IdentifyByToken(CloudState state, string providerId, string token, string audience)
    {
        if (state.Tokens.TryGetValue(Secret.Hash(token), out var known)
            && known.ProviderId == providerId
            && known.Audience == audience
            && known.Expires > Now
            && state.People.TryGetValue(known.PersonId, out var person))
            return new StoredIdentity(providerId, known.PersonId, person.Name, person.Email, null, null);
        throw new CloudException(CloudErrorCode.WrongCredential, "The token is not valid");
    }

    private static StoredIdentity IdentifyByPassword(CloudState state, EmailCredential credential, bool mayBeNew)
    {
        var subject = Subject(credential.Email);
        var known = state.Accounts.Values
            .SelectMany(account => account.Identities)
            .FirstOrDefault(each => each.ProviderId == CloudProviders.Email && each.Subject == subject);
        if (known is not null && Secret.IsPassword(credential.Password, known.PasswordHash!))
            return known;
        if (known is null && mayBeNew && subject.Length > 0 && credential.Password.Length > 0)
            return new StoredIdentity(CloudProviders.Email, subject, null, credential.Email, null, Secret.HashPassword(credential.Password));
        throw WrongPassword();
    }

    private static (string Id, StoredPerson Person) AddPerson(CloudState state, string providerId, RegisterIdentity answer)
    {
        if (string.IsNullOrWhiteSpace(answer.Name) || Subject(answer.Email).Length == 0 || answer.Password.Length == 0)
            throw new CloudException(CloudErrorCode.InvalidArgument, "A name, an e-mail address and a password are needed");
        if (state.People.Values.Any(each => each.ProviderId == providerId && Subject(each.Email) == Subject(answer.Email)))
            throw new CloudException(CloudErrorCode.CredentialAlreadyInUse, "The e-mail address is already registered");

        var id = Secret.CreateId();
        var person = new StoredPerson(providerId, answer.Name.Trim(), answer.Email.Trim(), Secret.HashPassword(answer.Password));
        state.People[id] = person;
        return (id, person);
    }

    private static (string Id, StoredPerson Person) FindPerson(CloudState state, string providerId, EnterIdentity answer)
    {
        var (id, person) = state.People.FirstOrDefault(each =>
            each.Value.ProviderId == providerId && Subject(each.Value.Email) == Subject(answer.Email));
        return person is not null && Secret.IsPassword(answer.Password, person.PasswordHash) ? (id, person) : throw WrongPassword();
    }

    private static (string Id, StoredPerson Person) FindRemembered(CloudState state, string providerId, RememberedPerson? remembered)
    {
        if (remembered is not null
            && state.People.TryGetValue(remembered.Id, out var person)
            && person.ProviderId == providerId
            && person.Devices.Contains(Secret.Hash(remembered.Secret)))
            return (remembered.Id, person);
        throw new CloudException(CloudErrorCode.WrongCredential, "This device does not know the person any more");
    }

    private static CloudException WrongPassword() => new(CloudErrorCode.WrongCredential, "The e-mail address or the password is wrong");

    private static string Subject(string email) => email.Trim().ToLowerInvariant();
}
