namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>How the current cloud account signed in.</summary>
public enum AuthMethod
{
    None = 0,
    Anonymously = 1,
    Google = 2,
    Facebook = 3,
    Email = 4,
    Unknown = 5,
}
