namespace Kestrova.Brindle.Server.Rooms;

/// <summary>What a room is there for at present. Its seats, newcomers, searches and results all go by this.</summary>
/// <remarks>Friends in a lobby wait again as soon as one of them has offered the next game; strangers part after theirs.</remarks>
internal enum RoomLife
{
    /// <summary>Whoever comes finds a seat, if one is free.</summary>
    Waiting,

    /// <summary>The seats belong to those who play, also while they are away.</summary>
    Playing,

    /// <summary>The game is decided. Whoever sits here reads the result.</summary>
    Over,
}
