namespace Kestrova.Nimbal.Data.Games.Local;

/// <summary>What the token of a game save signs.</summary>
public readonly record struct LocalGameSaveTokenSource(string SaveId, string GameTypeId, string Data)
{
    public override string ToString() => $"{SaveId}-{GameTypeId}-{Data}";
}
