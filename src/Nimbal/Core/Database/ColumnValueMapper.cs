namespace Kestrova.Nimbal.Core.Database;

/// <summary>Reads a single column of each row.</summary>
public sealed class ColumnValueMapper<T>(string columnName) : IMapper<ICursor, T>
{
    private readonly string _columnName = columnName;

    public T Map(ICursor input)
    {
        object? value = typeof(T) switch
        {
            var type when type == typeof(int) => input.GetInt(_columnName),
            var type when type == typeof(long) => input.GetLong(_columnName),
            var type when type == typeof(double) => input.GetDouble(_columnName),
            var type when type == typeof(float) => (float)input.GetFloat(_columnName),
            var type when type == typeof(string) => input.GetString(_columnName),
            var type when type == typeof(bool) => input.GetBool(_columnName),
            var type when type == typeof(byte[]) => input.GetByteArray(_columnName),
            _ => default(T),
        };
        return (T)value!;
    }
}
