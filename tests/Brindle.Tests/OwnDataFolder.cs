using System.Runtime.CompilerServices;
using Kestrova.Engine;

namespace Kestrova.Common.Tests;

/// <summary>Keeps the tests away from the data of whoever runs them.</summary>
internal static class OwnDataFolder
{
    [ModuleInitializer]
    internal static void Use() =>
        PlayerData.Folder = Directory.CreateTempSubdirectory("brindle-tests-").FullName;
}
