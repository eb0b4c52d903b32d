using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Remembers which edition of one configuration asset the database holds.</summary>
public sealed class ConfigurationSyncNote(ISharedPreferencesGateway sharedPreferencesGateway, string kind)
{
    public const string Prefix = "ks-a-f-i-csn";

    private readonly ISharedPreferencesGateway _sharedPreferencesGateway = sharedPreferencesGateway;

    public string RecordKey { get; } = $"{Prefix}/{kind}";

    public string? Value
    {
        get => _sharedPreferencesGateway.GetValue(RecordKey);
        set => _sharedPreferencesGateway.SetValue(RecordKey, value ?? string.Empty);
    }
}
