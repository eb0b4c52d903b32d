namespace Kestrova.Common.Presentation.Models;

/// <summary>What a message is about, which decides on its stage.</summary>
public enum InboxMessageViewVariant
{
    Notification = 0,
    Tournament = 1,
    Mission = 2,
    League = 3,
}
