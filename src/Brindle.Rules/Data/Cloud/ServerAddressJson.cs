using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Cloud;

[JsonSerializable(typeof(ServerAddress))]
internal sealed partial class ServerAddressJson : JsonSerializerContext;
