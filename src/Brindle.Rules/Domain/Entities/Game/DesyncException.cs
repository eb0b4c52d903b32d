namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>A command does not fit this copy of the game, which stays as it is.</summary>
public sealed class DesyncException(ErrorVariant error) : Exception(error.ToString())
{
    public ErrorVariant Error { get; } = error;
}
