using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Data.HolidayEvents;

/// <summary>Keeps the decorations of the season, hidden, while no screen wears them.</summary>
public sealed class HolidayEventContentHolder : Component
{
    private static HolidayEventContentHolder? s_instance;

    private Dictionary<HolidayEventIdViewModel, List<Asset>> _assets = [];

    /// <summary>Raised once an event's decorations are there.</summary>
    public event EventHandler? Initialized;

    public static HolidayEventContentHolder Instance => s_instance is { IsDestroyed: false } living ? living : s_instance = Create();

    public bool IsInitialized { get; private set; }

    /// <summary>Makes the event's decorations. A failure is logged and leaves the screens plain.</summary>
    public Task Initialize(HolidayEventIdViewModel eventId)
    {
        try
        {
            // What is there may be on a screen.
            if (!_assets.ContainsKey(eventId) && Load($"HolidayEvents/{eventId}/") is { Count: > 0 } loaded)
                _assets = new() { [eventId] = loaded };
            IsInitialized = true;
            Initialized?.Invoke(this, EventArgs.Empty);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }

        return Task.CompletedTask;
    }

    /// <summary>The event's decorations; one that ended together with the screen that wore it is made anew.</summary>
    public List<SceneObject> GetAssets(HolidayEventIdViewModel eventId) =>
        _assets.GetValueOrDefault(eventId)?.ConvertAll(asset => asset.Living(Object)) ?? [];

    private static HolidayEventContentHolder Create()
    {
        var holder = new SceneObject(nameof(HolidayEventContentHolder));
        holder.SetActive(false);
        holder.KeepAcrossScenes();
        return holder.Add<HolidayEventContentHolder>();
    }

    private List<Asset> Load(string folder)
    {
        List<Asset> loaded = [];
        foreach (var name in Resources.Load<HolidayEventAssetsLibrary>(folder + "Holiday Event Assets Library")?.GetAssets() ?? [])
        {
            if (Resources.Load<Template<Component>>(folder + name) is { } template)
                loaded.Add(new(name, template));
        }

        return loaded;
    }

    private sealed class Asset(string name, Template<Component> template)
    {
        private SceneObject? _item;

        public SceneObject Living(SceneObject holder)
        {
            if (_item is not { IsDestroyed: false })
            {
                _item = template.Create(holder).Object;
                _item.Name = name;
            }

            return _item;
        }
    }
}
