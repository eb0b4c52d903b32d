using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Kestrova.Brindle.Server.Calls;

/// <summary>Refuses forms that lack something, or have a null where none may be.</summary>
/// <remarks>
/// What a form is made with would be null where it is absent, whatever its type and its initialiser say. Only what is nullable, or
/// can be set once the form is made, may be left out.
/// </remarks>
internal static class StrictJson
{
    public static IJsonTypeInfoResolver Strict(this IJsonTypeInfoResolver forms) => forms.WithAddedModifier(static form =>
    {
        foreach (var field in form.Properties.Where(static field => !field.PropertyType.IsValueType))
        {
            if (field.AssociatedParameter is { } parameter)
                field.IsRequired |= !parameter.IsNullable;
            else if (field is { IsSetNullable: false, Set: { } set })
                field.Set = (target, value) => set(target, value ?? throw new JsonException($"{field.Name} is null."));
        }
    });
}
