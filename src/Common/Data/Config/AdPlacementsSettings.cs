/*
 * Reads the ad placement rules from JSON and turns each into the domain's AdPlacementSettings.
 * Parse deserializes the wrapper object and converts its list with ToSettings; the two public
 * classes only mirror the shape of the text. No naming policy is set, so the JSON names must match
 * the property names, including their case.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Config;

/// <summary>The rules of the ad placements as the cloud sends them.</summary>
public sealed class AdPlacementsSettings
{
    public List<AdPlacementProperties>? AdPlacementsProperties { get; set; }

    /// <summary>Reads the rules in their order; an empty text holds none, and neither does a damaged one.</summary>
    public static List<AdPlacementSettings> Parse(string json)
    {
        try
        {
            // A JSON null or a missing list ends in the empty list as well.
            return json.Length == 0 ? [] : JsonSerializer.Deserialize(json, AdPlacementsJson.Default.AdPlacementsSettings)
                ?.AdPlacementsProperties?.ConvertAll(static properties => properties.ToSettings()) ?? [];
        }
        catch (JsonException exception)
        {
            // One unreadable value costs the whole list: an interval written as "60" in quotes is
            // no number to the serializer, so the other placements lose their rules too.
            Log.PublicWarning($"The rules for ads cannot be read: {exception.Message}");
            return [];
        }
    }
}

/// <summary>One placement's rule as the cloud sends it.</summary>
public sealed class AdPlacementProperties
{
    public string? Placement { get; set; }

    /// <summary>
    /// A flag missing from the JSON stays false and a missing number stays 0, so a rule is inactive
    /// unless the text says otherwise.
    /// </summary>
    public bool IsActive { get; set; }

    public bool IsFullscreenIntervalEnabled { get; set; }

    public int FullscreenInterval { get; set; }

    public bool IsRewardedFullscreenIntervalEnabled { get; set; }

    public int RewardedFullscreenInterval { get; set; }

    public bool IsWakeUpTimeEnabled { get; set; }

    public int WakeUpTime { get; set; }

    public bool IsBlockUntilSpecifiedSessionEnabled { get; set; }

    public int BlockUntilSpecifiedSession { get; set; }

    public bool IsBlockUntilSpecifiedDailySessionEnabled { get; set; }

    public int BlockUntilSpecifiedDailySession { get; set; }

    /// <summary>
    /// Copies value by value and checks no ranges; a number is passed on even when its flag is off.
    /// A new rule needs a property above and a line here, or it is dropped without notice.
    /// </summary>
    public AdPlacementSettings ToSettings() => new(Placement ?? string.Empty)
    {
        IsActive = IsActive,
        IsFullscreenIntervalEnabled = IsFullscreenIntervalEnabled,
        FullscreenInterval = FullscreenInterval,
        IsRewardedFullscreenIntervalEnabled = IsRewardedFullscreenIntervalEnabled,
        RewardedFullscreenInterval = RewardedFullscreenInterval,
        IsWakeUpTimeEnabled = IsWakeUpTimeEnabled,
        WakeUpTime = WakeUpTime,
        IsBlockUntilSpecifiedSessionEnabled = IsBlockUntilSpecifiedSessionEnabled,
        BlockUntilSpecifiedSession = BlockUntilSpecifiedSession,
        IsBlockUntilSpecifiedDailySessionEnabled = IsBlockUntilSpecifiedDailySessionEnabled,
        BlockUntilSpecifiedDailySession = BlockUntilSpecifiedDailySession,
    };
}

[JsonSerializable(typeof(AdPlacementsSettings))]
internal sealed partial class AdPlacementsJson : JsonSerializerContext;
