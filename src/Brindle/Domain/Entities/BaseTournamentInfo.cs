/*
 * Holds a tournament's id and name, both fixed at construction.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>A tournament by name.</summary>
public class BaseTournamentInfo(string id, string name)
{
    public string Id { get; } = id;

    public string Name { get; } = name;
}
