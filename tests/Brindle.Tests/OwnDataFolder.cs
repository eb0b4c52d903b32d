using System.Runtime.CompilerServices;
using Kestrova.Engine;

namespace Kestrova.Common.Tests;

/// <summary>Has the tests run as the tile game from the first, whichever comes first, and away from the data of whoever runs them.</summary>
internal static class OwnDataFolder
{
    [ModuleInitializer]
    internal static void Use()
    {
        ThisGame.Name = "Brindle";
        PlayerData.Folder = Directory.CreateTempSubdirectory("brindle-tests-").FullName;
        // Somebody may be playing on this machine; his server is none of the tests' business.
        Environment.SetEnvironmentVariable("BRINDLE_SERVER_DATA", Path.Combine(PlayerData.Folder, "server"));
    }
}
