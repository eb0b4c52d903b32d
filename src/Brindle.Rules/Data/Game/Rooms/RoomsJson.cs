using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>Writes and reads all that a room and its guests say to each other.</summary>
[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, RespectNullableAnnotations = true)]
[JsonSerializable(typeof(RoomForm))]
[JsonSerializable(typeof(RoomEntry))]
[JsonSerializable(typeof(byte))]
[JsonSerializable(typeof(bool))]
[JsonSerializable(typeof(string[]))]
public sealed partial class RoomsJson : JsonSerializerContext;
