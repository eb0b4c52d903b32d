using Kestrova.Brindle;
using Kestrova.Common.Presentation;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Tests;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>The whole tile game, without a window.</summary>
internal sealed class RunningBrindle : WindowlessGame<RunningBrindle>
{
    /// <param name="folder">That of a player who comes back; without it he starts for the first time.</param>
    /// <param name="prepare">Sets up player data and the device before the game starts.</param>
    public RunningBrindle(string? folder = null, int width = 540, int height = 960, Action<RunningBrindle>? prepare = null)
        : base(LauncherDialogScene.Endpoint, folder, width, height, device: "phone")
    {
        BrindleGame.Install();
        prepare?.Invoke(this);
        Host.Open(LauncherScene.Endpoint);
    }

    public ICommonApplication Application => ICommonApplication.Impl.Instance!;

    /// <summary>Steps until the player can choose what to play.</summary>
    public RunningBrindle UntilHome()
    {
        Host.Until(() => IsOpen(MainMenuScene.Endpoint) && Scene<MainMenuScene>().ActivePage != MainMenuPage.None);
        return this;
    }

    /// <summary>Steps until something that a real server does has happened: it works by the real clock.</summary>
    public RunningBrindle UntilServed(Func<bool> condition)
    {
        var end = Environment.TickCount64 + 20_000;
        while (!condition())
        {
            if (Environment.TickCount64 > end)
                throw new TimeoutException("The server does not answer.");
            Host.Step();
            Thread.Sleep(5);
        }

        return this;
    }
}
