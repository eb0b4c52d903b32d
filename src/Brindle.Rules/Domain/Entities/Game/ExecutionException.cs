namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>What a check found. It is handed on, never thrown.</summary>
public sealed record ExecutionException(ErrorVariant Variant)
{
    public bool None => Variant == ErrorVariant.None;
}
