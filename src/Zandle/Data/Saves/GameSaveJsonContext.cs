using System.Text.Json.Serialization;

namespace Kestrova.Zandle.Data.Saves;

[JsonSerializable(typeof(SerializableGameSave))]
internal sealed partial class GameSaveJsonContext : JsonSerializerContext;
