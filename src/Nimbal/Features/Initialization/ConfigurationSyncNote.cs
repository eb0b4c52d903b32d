/*
 * Keeps one asset's last written hash in the shared preferences, under a key of its own for each
 * kind.
 */
using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Remembers which edition of one configuration asset the database holds.</summary>
public sealed class ConfigurationSyncNote(ISharedPreferencesGateway sharedPreferencesGateway, string kind)
{
    public const string Prefix = "ks-a-f-i-csn";


    /// <summary>
    /// For the kind "catalog" this gives "ks-a-f-i-csn/catalog".
    /// </summary>
    public string RecordKey { get; } = $"{Prefix}/{kind}";

    public string? Value
    {
        get => sharedPreferencesGateway.GetValue(RecordKey);
        set => sharedPreferencesGateway.SetValue(RecordKey, value ?? string.Empty);
    }
}
