using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Chat;

[JsonSourceGenerationOptions(RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(ChatCommand))]
[JsonSerializable(typeof(PostMessageCommand))]
internal sealed partial class ChatCommandsJson : JsonSerializerContext;
