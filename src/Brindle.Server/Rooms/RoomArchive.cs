using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Kestrova.Brindle.Server.Hosting;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Engine;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>Keeps the rooms for a server that is started anew: a file each, with the room in its first line, those who have left it in the next, where there are any, and a command in each other.</summary>
/// <remarks>What is written outlives a killed server, if not a power cut. A room lives for minutes, so it isn't worth waiting for the disk.</remarks>
internal sealed class RoomArchive(ServerOptions options)
{
    private const string Extension = ".room";

    private readonly string _folder = Path.Combine(options.Folder, "Rooms");

    /// <summary>The rooms in which something has happened since then. All others are forgotten.</summary>
    public List<SavedRoom> Load(DateTimeOffset since)
    {
        PlayerData.CreateFolder(_folder);
        List<SavedRoom> rooms = [];
        foreach (var file in Directory.GetFiles(_folder))
        {
            if (File.GetLastWriteTimeUtc(file) >= since.UtcDateTime && Path.GetExtension(file) == Extension && Read(file) is { } room)
                rooms.Add(room);
            else
                File.Delete(file);
        }

        return rooms;
    }

    /// <returns>False when it can't be written. What is kept then lacks something, until the room is saved again.</returns>
    public bool Save(SavedRoom room) => Try(() =>
    {
        var path = PathOf(room.Room.Id);
        using (var file = File.Create(path + ".new"))
        {
            file.Write(Line(room.Room, RoomsJson.Default.RoomData));
            if (room.Leavers.Count > 0)
                file.Write(Line([.. room.Leavers], RoomsJson.Default.StringArray));
            foreach (var message in room.Log)
                file.Write(Line(message, RoomsJson.Default.RoomMessage));
        }

        File.Move(path + ".new", path, overwrite: true);
    });

    /// <inheritdoc cref="Save"/>
    public bool Append(string room, RoomMessage message) =>
        Try(() => File.AppendAllBytes(PathOf(room), Line(message, RoomsJson.Default.RoomMessage)));

    public void Remove(string room) => Try(() => File.Delete(PathOf(room)));

    private static SavedRoom? Read(string file)
    {
        try
        {
            var lines = File.ReadAllLines(file);
            var room = Parse(lines[0], RoomsJson.Default.RoomData);
            if (room is not { Id.Length: > 0, Properties: not null, Players: not null } || room.Players.Any(static player => player?.Id is null))
                throw new JsonException("The room's first line lacks something.");

            var hasLeavers = lines is [_, ['[', ..], ..];
            return new(room, ReadLog(lines, hasLeavers ? 2 : 1), hasLeavers ? Parse(lines[1], RoomsJson.Default.StringArray) : []);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException or IndexOutOfRangeException)
        {
            EngineLog.Warning($"A room is lost: {exception.Message}");
            return null;
        }
    }

    private static List<RoomMessage> ReadLog(string[] lines, int first)
    {
        List<RoomMessage> log = [];
        for (var line = first; line < lines.Length; line++)
        {
            try
            {
                log.Add(Parse(lines[line], RoomsJson.Default.RoomMessage));
            }
            catch (JsonException) when (line == lines.Length - 1)
            {
                // The server ended while it wrote this command, so nobody has heard of it.
            }
        }

        return log;
    }

    private static T Parse<T>(string line, JsonTypeInfo<T> type) =>
        JsonSerializer.Deserialize(line, type) ?? throw new JsonException("A line holds nothing.");

    private static byte[] Line<T>(T value, JsonTypeInfo<T> type) => [.. JsonSerializer.SerializeToUtf8Bytes(value, type), (byte)'\n'];

    /// <summary>Players choose the ids of their rooms, so these name no file.</summary>
    private string PathOf(string room) =>
        Path.Combine(_folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(room))) + Extension);

    private static bool Try(Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error(exception); // the game goes on; only a new server would not know it
            return false;
        }
    }
}
