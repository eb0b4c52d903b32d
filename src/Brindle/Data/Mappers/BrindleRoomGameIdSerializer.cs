using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

public static class BrindleRoomGameIdSerializer
{
    public static string Serialize(GameId game) => game switch
    {
        GameId.AllFives => "all-fives",
        GameId.Draw => "draw",
        GameId.Block => "block",
        _ => "",
    };
}
