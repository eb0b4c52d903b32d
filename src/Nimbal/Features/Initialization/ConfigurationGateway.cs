using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Utils;
using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Copies one configuration asset into the database, unless the database holds this very edition.</summary>
public abstract class ConfigurationGateway<TAsset>(
    IDatabase database, ISharedPreferencesGateway sharedPreferencesGateway, string kind)
    where TAsset : class
{
    private readonly ConfigurationSyncNote _syncNote = new(sharedPreferencesGateway, kind);

    protected IDatabase Database { get; } = database;

    protected async Task Sync(string assetPath)
    {
        var asset = await new ResourceLoader<ConfigurationAsset<TAsset>>().Load(assetPath);
        if (_syncNote.Value == asset.AssetHash)
        {
            NBLog.LogPublicMessage($"{kind} configuration asset is the same, ignore.");
            return;
        }

        // Beside the frame loop: the first start has a picture to show meanwhile.
        var content = await Task.Run(asset.Read);
        Database.InTransaction(() => Write(content));
        _syncNote.Value = asset.AssetHash;
    }

    protected abstract void Write(TAsset asset);
}
