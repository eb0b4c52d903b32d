/*
 * Picks the cursor's getter by comparing T with each supported type, then casts the boxed result
 * back to T.
 */
namespace Kestrova.Nimbal.Core.Database;

/// <summary>Reads a single column of each row.</summary>
public sealed class ColumnValueMapper<T>(string columnName) : IMapper<ICursor, T>
{
    public T Map(ICursor input)
    {
        // The arms share no common type, so each value is boxed as its own type. GetFloat returns
        // a double, and a boxed double cannot be unboxed as float, hence the cast.
        object? value = typeof(T) switch
        {
            var type when type == typeof(int) => input.GetInt(columnName),
            var type when type == typeof(long) => input.GetLong(columnName),
            var type when type == typeof(double) => input.GetDouble(columnName),
            var type when type == typeof(float) => (float)input.GetFloat(columnName),
            var type when type == typeof(string) => input.GetString(columnName),
            var type when type == typeof(bool) => input.GetBool(columnName),
            var type when type == typeof(byte[]) => input.GetByteArray(columnName),
            _ => default(T),
        };
        // An unsupported T reads no column and yields its default: int? is not int here and gives
        // null.
        return (T)value!;
    }
}
