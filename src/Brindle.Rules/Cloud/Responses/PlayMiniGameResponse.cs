using System.Text.Json.Serialization;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>What the player won.</summary>
public sealed class PlayMiniGameResponse : FirebaseFunctionResult<MoneyData>
{
    /// <summary>What each play of that game brings besides the prize.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public MoneyData? Extra { get; init; }

    public override bool IsSuccess => Result is not null;
}
