using System.Runtime.CompilerServices;

namespace Kestrova.Zandle.Tests;

/// <summary>Keeps the tests away from the data of whoever runs them.</summary>
internal static class OwnDataFolder
{
    [ModuleInitializer]
    internal static void Use() =>
        Environment.SetEnvironmentVariable("ZANDLE_DATA", Directory.CreateTempSubdirectory("zandle-tests-").FullName);
}
