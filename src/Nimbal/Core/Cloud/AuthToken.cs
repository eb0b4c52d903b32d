namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Which cloud account is signed in, and how.</summary>
public readonly record struct AuthToken(string UserId, AuthMethod Method)
{
    public bool IsNone() => Method == AuthMethod.None;
}
