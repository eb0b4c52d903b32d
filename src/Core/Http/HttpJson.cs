using System.Collections.Immutable;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Kestrova.Core.Http;

/// <summary>Writes and reads the records that travel, with the code that was generated for them.</summary>
public static class HttpJson
{
    private static ImmutableArray<JsonSerializerContext> s_contexts = [];

    /// <summary>Makes the records of that context known.</summary>
    public static void Use(JsonSerializerContext context) => ImmutableInterlocked.Update(ref s_contexts, static (all, added) => all.Add(added), context);

    public static string Write(object record) => JsonSerializer.Serialize(record, TypeInfo(record.GetType()));

    /// <exception cref="JsonException">The text is no such record.</exception>
    public static T? Read<T>(string json) => (T?)JsonSerializer.Deserialize(json, TypeInfo(typeof(T)));

    private static JsonTypeInfo TypeInfo(Type type) =>
        s_contexts.Select(context => context.GetTypeInfo(type)).FirstOrDefault(info => info is not null)
        ?? throw new NotSupportedException($"No JSON context knows {type}.");
}
