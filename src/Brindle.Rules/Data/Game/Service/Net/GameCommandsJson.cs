using System.Text.Json.Serialization;
using Kestrova.Common.Data.Game.Service.Net.Commands;

namespace Kestrova.Common.Data.Game.Service.Net;

[JsonSourceGenerationOptions(RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(GameCommand))]
[JsonSerializable(typeof(CreateGameCommand))]
[JsonSerializable(typeof(StartGameCommand))]
[JsonSerializable(typeof(StartRoundCommand))]
[JsonSerializable(typeof(CompleteMoveCommand))]
[JsonSerializable(typeof(PickBoneyardDiceCommand))]
internal sealed partial class GameCommandsJson : JsonSerializerContext;
