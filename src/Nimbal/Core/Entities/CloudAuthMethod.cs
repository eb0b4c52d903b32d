namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How the device signed in to the cloud.</summary>
public enum CloudAuthMethod
{
    None = 0,
    Anonymously = 1,
    Google = 2,
    Facebook = 3,
    Email = 4,
    Unknown = 5,
}
