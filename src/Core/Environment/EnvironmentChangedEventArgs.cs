namespace Kestrova.Core.Environment;

/// <summary>Tells which group's style was applied, and every property that it set.</summary>
public sealed class EnvironmentChangedEventArgs(StyleGroupId groupId, IReadOnlyList<EnvironmentPropertyId> propertyIds) : EventArgs
{
    public StyleGroupId GroupId => groupId;

    public IReadOnlyList<EnvironmentPropertyId> PropertyIds => propertyIds;
}
