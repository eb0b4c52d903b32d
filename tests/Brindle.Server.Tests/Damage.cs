using System.Text.Json.Nodes;

namespace Kestrova.Brindle.Server.Tests;

/// <summary>Spoils a form in every way that a careless or a hostile client finds.</summary>
public static class Damage
{
    private static readonly string[] s_replacements = ["null", "\"text\"", "-1", "1e30", "true", "{}", "[]", "[null]"];

    /// <summary>The form with one field missing, or with something else in its place; for each field, however deep it lies.</summary>
    public static IEnumerable<string> Each(JsonNode form)
    {
        if (form is not JsonObject fields)
            yield break;

        foreach (var (name, value) in fields.ToList())
        {
            fields.Remove(name);
            yield return form.Root.ToJsonString();

            foreach (var other in s_replacements)
            {
                fields[name] = JsonNode.Parse(other);
                yield return form.Root.ToJsonString();
            }

            fields[name] = value;
            if (value is null)
                continue;
            foreach (var inner in Each(value))
                yield return inner;
        }
    }
}
