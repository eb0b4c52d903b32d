/*
 * Converts between a JSON object of texts and a list, which keeps the members' order and any
 * duplicates.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Localizations;

/// <summary>Reads a language's texts from an object whose members are named after the ids.</summary>
internal sealed class LocalizedStringsConverter : JsonConverter<IReadOnlyList<LocalizedString>>
{
    public override IReadOnlyList<LocalizedString> Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        List<LocalizedString> strings = [];
        // Each round takes a name and its value; the loop stops on the closing brace, where the
        // serializer expects a converter to leave the reader.
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var id = (StringId)StableId.Of(reader.GetString());
            reader.Read();
            // A JSON null becomes an empty text.
            strings.Add(new(id, reader.GetString() ?? ""));
        }

        return strings;
    }

    public override void Write(Utf8JsonWriter writer, IReadOnlyList<LocalizedString> value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        foreach (var (id, text) in value)
            writer.WriteString(id.ToString(), text);
        writer.WriteEndObject();
    }
}
