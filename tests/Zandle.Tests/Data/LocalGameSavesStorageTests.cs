/*
 * Shows that a save is handed out only as the storage wrote it: after its text is replaced
 * directly in Preferences, reading gives an empty string, as for an unknown name, and deleting
 * still works.
 */
using Kestrova.Engine;
using Kestrova.Zandle.Data.Saves;

namespace Kestrova.Zandle.Tests.Data;

public class LocalGameSavesStorageTests
{
    [Fact]
    public void A_save_changed_from_outside_is_not_given_out()
    {
        using var host = new HeadlessHost();
        var storage = new LocalGameSavesStorage();
        storage.SaveGame("classic", "{1}");
        Assert.Equal(("{1}", ""), (storage.GetGameSaveData("classic"), storage.GetGameSaveData("other")));

        Preferences.SetString("ks-zd-d-s-game-save", "{2}");
        Assert.Equal("", storage.GetGameSaveData("classic"));

        storage.DeleteGameSave("classic");
        Assert.False(storage.ContainsGameSave("classic"));
    }
}
