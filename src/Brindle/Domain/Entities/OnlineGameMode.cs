namespace Kestrova.Common.Domain.Entities;

/// <summary>Whom the player wants to meet.</summary>
public enum OnlineGameMode
{
    None = 0,
    Online = 1,
    Offline = 2,
    OnlineOffline = 3,
}
