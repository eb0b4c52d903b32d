/*
 * Overwrites a field only when the new value differs, and returns true just then, so a caller can
 * skip follow-up work on false.
 */
using System.Diagnostics.CodeAnalysis;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Stores a new value and tells whether it is another one.</summary>
public static class PelluxUIUtility
{
    public static bool SetColor(ref Color current, Color value) => SetStruct(ref current, value);

    public static bool SetStruct<T>(ref T current, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(current, value))
            return false;
        current = value;
        return true;
    }

    public static bool SetClass<T>([NotNullIfNotNull(nameof(value))] ref T? current, T? value) where T : class
    {
        // Copes with null on either side; an equal but distinct instance is not stored.
        if (Equals(current, value))
            return false;
        current = value;
        return true;
    }
}
