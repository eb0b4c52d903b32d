using Kestrova.Common.Domain.Entities;
using Kestrova.Engine;
using Kestrova.Platform.Sharing;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Hands out what the game has written down about itself.</summary>
public sealed partial class GamePresenter
{
    /// <summary>The whole log is ready to be pasted, as a mail may take only its beginning.</summary>
    public void OnBtnSendGameLogClick()
    {
        var game = Remote.GetGameModelLog();
        var service = Remote.GetGameServiceLog();
        var report =
            $"[SUMMARY]:\n\n[LOCAL LOG]\n{ToText(Local.GetLog())}\n[GAME LOG]\n{ToText(game)}\n[SERVICE LOG]\n{ToText(service)}" +
            $"\n\n\n[HISTORY]\n{ToText(game.Concat(service).OrderBy(static message => message.Id))}";
        if (GameHost.Current is { } host)
            host.Clipboard = report;
        ShareSheet.Share("Send game log", report).Forget();
    }

    private static string ToText(IEnumerable<LogMessage> log) => string.Concat(log.Select(static message => $"{message}\n\n"));

    private void OnGameLoggingChanged(bool enabled)
    {
        Local.SetLoggingEnabled(enabled);
        Remote.SetLoggingEnabled(enabled);
        _view?.SetSendGameLogBtnVisible(enabled);
    }
}
