namespace Kestrova.Platform.Cloud;

/// <summary>Asks the player who they are at a local sign-in provider. The view side shows it; a test answers it.</summary>
public interface IIdentityDialog
{
    /// <summary>The player's answer, or null when they cancel.</summary>
    Task<IdentityAnswer?> Ask(IdentityQuestion question);
}

/// <summary>What the dialog shows: the provider, whom this device knows there, and why the previous answer was not accepted.</summary>
public sealed record IdentityQuestion(string ProviderId, IReadOnlyList<KnownIdentity> Known, CloudErrorCode? Refusal = null)
{
    /// <summary>Whether the player is signed in there already, and has to prove it before the account is deleted.</summary>
    public bool IsConfirmation { get; init; }
}

/// <summary>Somebody who signed in on this device before.</summary>
public sealed record KnownIdentity(string Id, string Name, string Email);

/// <summary>What the player chose. Its text form shows no secret.</summary>
public abstract record IdentityAnswer
{
    public sealed override string ToString() => GetType().Name;
}

/// <summary>One of the known identities.</summary>
public sealed record RememberedIdentity(string Id) : IdentityAnswer;

/// <summary>An identity that exists already, perhaps made on another device.</summary>
public sealed record EnterIdentity(string Email, string Password) : IdentityAnswer;

/// <summary>A new identity.</summary>
public sealed record RegisterIdentity(string Name, string Email, string Password) : IdentityAnswer;
