namespace Kestrova.Common.Data.Facebook;

/// <summary>How far a service's start is.</summary>
public enum ServiceStatus
{
    None = 0,
    Available = 1,
    Unavailable = 2,
}
