namespace Kestrova.Nimbal.Core.Entities;

/// <summary>Which cloud account the device is signed in to, and how.</summary>
public readonly record struct CloudAuthToken(string UserId, CloudAuthMethod AuthMethod)
{
    public bool IsValid() => !string.IsNullOrEmpty(UserId) && AuthMethod != CloudAuthMethod.None;
}
