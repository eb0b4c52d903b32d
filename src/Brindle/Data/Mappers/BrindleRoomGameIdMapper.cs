using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

public static class BrindleRoomGameIdMapper
{
    public static GameId Map(string text) => text switch
    {
        "all-fives" => GameId.AllFives,
        "draw" => GameId.Draw,
        "block" => GameId.Block,
        _ => GameId.None,
    };
}
