using System.Text.Json.Serialization;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Brindle.Server.Games;

namespace Kestrova.Brindle.Server;

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    IgnoreReadOnlyProperties = true,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = true,
    UseStringEnumConverter = true,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
[JsonSerializable(typeof(EconomyRules))]
[JsonSerializable(typeof(ShopRules))]
[JsonSerializable(typeof(IReadOnlyList<MiniGameRules>))]
[JsonSerializable(typeof(CompetitionsRules))]
[JsonSerializable(typeof(IReadOnlyList<Achievement>))]
[JsonSerializable(typeof(RivalsRules))]
[JsonSerializable(typeof(IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>>))]
internal sealed partial class HouseRulesJson : JsonSerializerContext;
