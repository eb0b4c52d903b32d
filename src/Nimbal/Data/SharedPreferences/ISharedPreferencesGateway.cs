namespace Kestrova.Nimbal.Data.SharedPreferences;

/// <summary>Texts by key, kept in the framework's database.</summary>
public interface ISharedPreferencesGateway
{
    /// <returns>The empty text for a key that was never written.</returns>
    string GetValue(string key);

    void SetValue(string key, string value);
}
