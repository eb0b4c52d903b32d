namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A statistic's definition: its kind of value, and how a new game changes the stored one.</summary>
public readonly record struct GameProperty(string Id, GamePropertyType Type, GamePropertyUpdateMethod UpdateMethod)
{
    public bool Equals(GameProperty other) => Id == other.Id;

    public override int GetHashCode() => HashCode.Combine(Id);

    public override string ToString() => $"'{Id}', '{Type}', '{UpdateMethod}'";
}
