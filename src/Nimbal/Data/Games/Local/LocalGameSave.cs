/*
 * Pairs a save with its token and compares by the save alone, so the token does not affect
 * equality.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games.Local;

/// <summary>A game save with its token.</summary>
public readonly record struct LocalGameSave(GameSave GameSave, string Token)
{
    public bool Equals(LocalGameSave other) => GameSave == other.GameSave;

    public override int GetHashCode() => GameSave.GetHashCode();
}
