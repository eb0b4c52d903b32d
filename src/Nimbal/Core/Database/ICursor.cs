namespace Kestrova.Nimbal.Core.Database;

/// <summary>One row of a result, read by column name.</summary>
public interface ICursor : IDisposable
{
    IReadOnlyList<string> GetColumns();

    /// <summary>The number of rows stepped to so far: 1 while the first is read.</summary>
    int GetPosition();

    int GetInt(string columnName);

    bool GetBool(string columnName);

    long GetLong(string columnName);

    double GetDouble(string columnName);

    double GetFloat(string columnName);

    string GetString(string columnName);

    byte[] GetByteArray(string columnName);
}
