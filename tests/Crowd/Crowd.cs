using Kestrova.Common.Tests.Data.Rooms;

namespace Kestrova.Crowd;

/// <summary>Players who come and go on a real server as they please, and what they have to complain about.</summary>
/// <remarks>They share a thread, as their windows' frames do, and a clock that runs ahead, as nobody here needs long to think.</remarks>
internal sealed class Crowd : IDisposable
{
    private const int FaultsTold = 5;

    private static readonly TimeSpan s_frame = TimeSpan.FromSeconds(1) / 6;

    private readonly RoomsOnServer _rooms = new();
    private readonly Diary _diary = new();
    private readonly List<CrowdPlayer> _players;
    private readonly Dictionary<string, (string Player, string Board)> _endings = [];
    private readonly List<(string What, string Details)> _faults = [];
    private int _wanted;

    public Crowd(int players, int seed) =>
        _players = [.. Enumerable.Range(1, players).Select(number => new CrowdPlayer(this, $"P{number}", new Random(unchecked((seed * 1000) + number))))];

    public RoomsOnServer Rooms => _rooms;

    /// <summary>Codes of lobbies where a friend is missed.</summary>
    public Queue<string> Invitations { get; } = [];

    /// <summary>Whether connections break now and then.</summary>
    public bool CutsLines { get; init; } = true;

    public Tally Tally { get; } = new();

    public bool HasFaults => _faults.Count > 0;

    public bool IsClosing => _endings.Count >= _wanted;

    /// <summary>Lets everybody play until so many games have come to their end.</summary>
    public void Play(int games)
    {
        _wanted = games;
        _rooms.Step(); // now this is the players' thread
        var lives = Task.WhenAll(_players.Select(static player => player.Live()));
        while (!lives.IsCompleted)
        {
            _rooms.Clock.Wait(s_frame);
            _rooms.Step();
            Thread.Sleep(1);
        }

        lives.GetAwaiter().GetResult();
    }

    public void Note(string player, string room, string text) => _diary.Note(player, room, text);

    public void Complain(string player, string room, string what) =>
        _faults.Add((what, $"{player} in room {(room.Length > 0 ? room : "(none)")}: {what}\n{_diary.Tell(player, room)}"));

    /// <summary>Whether somebody still plays the game.</summary>
    public bool IsPlaying(string deal) => _players.Exists(player => player.IsPlaying(deal));

    /// <summary>Both players have to see the same end of a game.</summary>
    /// <param name="deal">Its first tiles, by which it is known.</param>
    public void Compare(string deal, string player, string room, string board)
    {
        if (!_endings.TryAdd(deal, (player, board)) && _endings[deal] is var other && other.Board != board)
            Complain(player, room, $"The boards differ.\n{board}\nbut {other.Player} sees\n{other.Board}");
    }

    public string Report()
    {
        var summary = $"{_players.Count} players finished {_endings.Count} games: {Tally}.";
        if (!HasFaults)
            return $"{summary}\nNobody was stuck, nobody sat at a finished table, both boards were always the same, and every chip is accounted for.";

        var kinds = _faults.GroupBy(static fault => fault.What.Split('\n', ':')[0]).OrderByDescending(static kind => kind.Count());
        return string.Join('\n', [
            summary,
            $"{_faults.Count} faults:",
            .. kinds.Select(static kind => $"{kind.Count(),6} x {kind.Key}"),
            "",
            .. kinds.Take(FaultsTold).Select(static kind => $"{kind.First().Details}\n"),
        ]);
    }

    public void Dispose() => _rooms.Dispose();
}
