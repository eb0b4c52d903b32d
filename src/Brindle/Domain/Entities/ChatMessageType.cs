namespace Kestrova.Common.Domain.Entities;

public enum ChatMessageType
{
    None = 0,

    /// <summary>Typed by the player.</summary>
    Custom = 1,
    Emoji = 2,

    /// <summary>A phrase that everybody reads in their own language.</summary>
    Localized = 3,
}
