using System.Text.Json.Serialization.Metadata;

namespace Kestrova.Brindle.Server.Calls;

/// <summary>Has a form refused that lacks something, as if it had a null there.</summary>
/// <remarks>
/// What a form is made with would be null where it is absent, whatever its type and its initialiser say. Only what is nullable, or
/// can be set once the form is made, may be left out.
/// </remarks>
internal static class StrictJson
{
    public static IJsonTypeInfoResolver Strict(this IJsonTypeInfoResolver forms) => forms.WithAddedModifier(static form =>
    {
        foreach (var field in form.Properties)
            field.IsRequired |= field is { PropertyType.IsValueType: false, AssociatedParameter.IsNullable: false };
    });
}
