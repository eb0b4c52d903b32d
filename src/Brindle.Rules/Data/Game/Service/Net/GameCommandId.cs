namespace Kestrova.Common.Data.Game.Service.Net;

/// <summary>The kinds of commands, as every copy of a table knows them.</summary>
public enum GameCommandId : byte
{
    None = 0,
    CreateGame = 1,
    StartGame = 2,
    StartRound = 3,
    CompleteMove = 4,
    PickBoneyardDice = 5,
}
