namespace Kestrova.Common.Domain.Entities;

/// <summary>A player as the back end knows them; each game adds its own statistics.</summary>
public class NimbalUser(string id, string name, string avatar, DateTime updatedAt, DateTime createdAt)
{
    public string Id { get; } = id;

    public string Name { get; } = name;

    public string Avatar { get; } = avatar;

    public DateTime UpdatedAt { get; } = updatedAt;

    public DateTime CreatedAt { get; } = createdAt;
}
