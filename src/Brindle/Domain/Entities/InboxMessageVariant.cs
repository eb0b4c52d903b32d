namespace Kestrova.Common.Domain.Entities;

/// <summary>What a message is about.</summary>
public enum InboxMessageVariant
{
    Notification = 0,
    Tournament = 1,
    Mission = 2,
    League = 3,
}
