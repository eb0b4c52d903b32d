using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Asks for a page of the shop.</summary>
public sealed class GetShopDataForm(string? store, int limit, string? group, string? cursor) : FirebaseRequestForm
{
    /// <summary>The application store that the game came from.</summary>
    public string? Store { get; init; } = store;

    /// <summary>Where the page before ended; none for the first page.</summary>
    public string? Cursor { get; init; } = cursor;

    public int Limit { get; init; } = limit;

    public string? Group { get; init; } = group;
}
