namespace Kestrova.Common.Data.Properties;

/// <summary>Turns a setting's value into its stored text and back.</summary>
public interface IPropertyValueSerializer<T>
{
    /// <returns>The initial value when the text cannot be used.</returns>
    T Deserialize(string? serialzedValue, T initialValue);

    string Serialize(T value);
}

/// <summary>Stores a member's name; reads names and numbers.</summary>
public sealed class EnumSerializer<T> : IPropertyValueSerializer<T>
    where T : struct, Enum
{
    public T Deserialize(string? serialzedValue, T initialValue) => Enum.TryParse<T>(serialzedValue, out var value) ? value : initialValue;

    public string Serialize(T value) => value.ToString();
}

/// <summary>Stores a text as it is.</summary>
public sealed class StringSerializer : IPropertyValueSerializer<string>
{
    public string Deserialize(string? serialzedValue, string initialValue) => string.IsNullOrEmpty(serialzedValue) ? initialValue : serialzedValue;

    public string Serialize(string value) => value;
}
