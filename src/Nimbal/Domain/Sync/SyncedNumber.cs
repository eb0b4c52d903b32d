using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>A number of a player that the cloud keeps too.</summary>
/// <param name="Name">Tells it from the others of its document.</param>
/// <param name="Agreed">What it was when the cloud last knew it; the empty value when it never did.</param>
/// <param name="IsDirty">Whether it changed since then.</param>
internal sealed record SyncedNumber(
    string Name, PropertyValue Value, PropertyValue Agreed, GamePropertyUpdateMethod UpdateMethod, bool IsDirty);
