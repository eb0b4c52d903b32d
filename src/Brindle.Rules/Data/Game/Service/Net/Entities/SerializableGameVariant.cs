namespace Kestrova.Common.Data.Game.Service.Net.Entities;

/// <summary>The variant as it travels. The numbers are not those of the game's own list.</summary>
public enum SerializableGameVariant : byte
{
    None = 0,
    Draw = 1,
    AllFives = 2,
    Block = 3,
}
