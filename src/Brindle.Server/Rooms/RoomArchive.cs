using System.Text.Json;
using Kestrova.Brindle.Server.Hosting;
using Kestrova.Brindle.Server.Storage;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>Keeps the rooms for a server that is started anew. A room lives for minutes, so what a power cut damages is thrown away.</summary>
internal sealed class RoomArchive(ServerOptions options) : IDisposable
{
    private static readonly string[] s_schema =
    [
        "PRAGMA synchronous = OFF", // written is as good as safe: the system outlives a killed server
        "CREATE TABLE IF NOT EXISTS rooms (id TEXT PRIMARY KEY, room TEXT NOT NULL, seen_at INTEGER NOT NULL) WITHOUT ROWID",
        "CREATE TABLE IF NOT EXISTS log (room TEXT, number INTEGER, command TEXT NOT NULL, PRIMARY KEY (room, number)) WITHOUT ROWID",
    ];

    private readonly Lock _gate = new();
    private readonly string _path = Path.Combine(options.Folder, "Rooms.db");
    private SQLiteConnection? _connection;

    /// <summary>The rooms that somebody has used since then. All others are forgotten.</summary>
    public List<SavedRoom> Load(DateTimeOffset since)
    {
        lock (_gate)
        {
            try
            {
                return Read(since);
            }
            catch (Exception exception) when (exception is SQLiteException or JsonException)
            {
                EngineLog.Warning(exception);
                _connection?.Dispose();
                foreach (var file in new[] { _path, _path + "-wal", _path + "-shm" })
                    File.Delete(file);
                return Read(since);
            }
        }
    }

    public void Save(RoomData room) => Write(
        "INSERT OR REPLACE INTO rooms (id, room, seen_at) VALUES (?, ?, ?)",
        room.Id, JsonSerializer.Serialize(room, RoomsJson.Default.RoomData), options.Clock.GetUtcNow().ToUnixTimeSeconds());

    public void Append(string room, RoomMessage message) =>
        Write("INSERT INTO log (room, number, command) VALUES (?, ?, ?)", room, message.Number, message.Command);

    /// <summary>Forgets the room's commands before that one.</summary>
    public void Forget(string room, long before) => Write("DELETE FROM log WHERE room = ? AND number < ?", room, before);

    public void Remove(string room)
    {
        Write("DELETE FROM rooms WHERE id = ?", room);
        Forget(room, long.MaxValue);
    }

    public void Dispose()
    {
        lock (_gate)
            _connection?.Dispose();
    }

    private List<SavedRoom> Read(DateTimeOffset since)
    {
        PlayerData.CreateFolder(options.Folder);
        _connection = new(_path, isTraceEnabled: false);
        _connection.Open();
        var tables = new Tables(_connection);
        tables.First(row => row.GetString("journal_mode"), "PRAGMA journal_mode = WAL");
        foreach (var statement in s_schema)
            tables.Change(statement);
        tables.Change("DELETE FROM rooms WHERE seen_at < ?", since.ToUnixTimeSeconds());
        tables.Change("DELETE FROM log WHERE room NOT IN (SELECT id FROM rooms)");

        var log = tables.All(
            row => (Room: row.GetString("room")!, Message: new RoomMessage(row.GetLong("number"), BrindleGameService.GameServiceDataCode, row.GetString("command")!)),
            "SELECT * FROM log ORDER BY number").ToLookup(entry => entry.Room, entry => entry.Message);
        return tables.All(row => JsonSerializer.Deserialize(row.GetString("room")!, RoomsJson.Default.RoomData)!, "SELECT room FROM rooms")
            .ConvertAll(room => new SavedRoom(room, [.. log[room.Id]]));
    }

    private void Write(string sql, params object?[] arguments)
    {
        try
        {
            lock (_gate)
                _connection!.Execute(sql, arguments);
        }
        catch (SQLiteException exception)
        {
            EngineLog.Error(exception); // the game goes on; only a new server would not know it
        }
    }
}
