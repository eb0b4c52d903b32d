namespace Kestrova.Crowd;

/// <summary>How often the crowd did what may lead to trouble.</summary>
internal sealed class Tally
{
    public int Searches { get; set; }

    /// <summary>Searches that led to a running game of the player's own.</summary>
    public int Returns { get; set; }

    public int LobbyGames { get; set; }

    public int Quits { get; set; }

    public int Deaths { get; set; }

    public int Cuts { get; set; }

    public override string ToString() =>
        $"{Searches} searches, {Returns} ways back, {LobbyGames} seats in lobby games, {Quits} games left early, {Deaths} windows killed, {Cuts} lines cut";
}
