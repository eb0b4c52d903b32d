namespace Kestrova.Zandle.Data.HolidayEvents;

/// <summary>Names what an event has to decorate screens with.</summary>
public sealed class HolidayEventAssetsLibrary(string libraryName, params string[] assets)
{
    public string LibraryName { get; } = libraryName;

    public List<string> GetAssets() => [.. assets];
}
