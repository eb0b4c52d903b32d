namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>Leads between the variant at the table and the one in the menus.</summary>
public static class GameIdConverter
{
    public static GameId ToGameId(BrindleGameId id) => id switch
    {
        BrindleGameId.AllFives => GameId.AllFives,
        BrindleGameId.Draw => GameId.Draw,
        BrindleGameId.Block => GameId.Block,
        _ => GameId.None,
    };

    public static BrindleGameId ToBrindleGameId(GameId id) => id switch
    {
        GameId.AllFives => BrindleGameId.AllFives,
        GameId.Draw => BrindleGameId.Draw,
        GameId.Block => BrindleGameId.Block,
        _ => BrindleGameId.None,
    };
}
