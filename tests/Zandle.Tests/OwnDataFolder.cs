using System.Runtime.CompilerServices;
using Kestrova.Engine;

namespace Kestrova.Zandle.Tests;

/// <summary>Keeps the tests away from the data of whoever runs them.</summary>
internal static class OwnDataFolder
{
    [ModuleInitializer]
    internal static void Use() =>
        PlayerData.Folder = Directory.CreateTempSubdirectory("zandle-tests-").FullName;
}
