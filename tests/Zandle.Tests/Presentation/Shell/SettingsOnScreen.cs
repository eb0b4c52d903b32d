using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

/// <summary>The settings, opened over a game in English and used with the pointer.</summary>
internal sealed class SettingsOnScreen : IDisposable
{
    public SettingsOnScreen(SettingsPage page = SettingsPage.Application)
    {
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.English);
        Game.Play().UntilSignedIn();
        Game.Host.Until(() => CloudPlatform.Device.Accounts.Current?.Id == UserId());
        ZandleNavigator.Instance.OpenSettings(SceneManager.Instance.GetTopNode()!.Controller!, new(page, closeGameAvailable: false));
        Until("Settings");
    }

    public RunningGame Game { get; } = new();

    public void Dispose() => Game.Dispose();

    public string UserId() => Game.Application.GetRepositoriesFactory().CreateConfigRepository().GetClientUserId();

    public void Choose(string language)
    {
        Tap(StringId.LanguageButton);
        Until("ChoicesDialog");
        TapText(language);
        Tap(StringId.OkButton);
        Until("Settings");
    }

    /// <summary>Waits until the scene has come to rest on top, and is laid out.</summary>
    public void Until(string endpoint) => Game.UntilOpen(endpoint).Host.Run(0.2f);

    public void Tap(StringId text) => TapText(text.ToText());

    public void TapText(string text) => Game.Host.Tap(Labels().First(label => label.Text == text));

    public bool Shows(string text) => Labels().Any(label => label.Text == text);

    public IEnumerable<bool> Switches() => Visible<SettingsSwitchItemView>().Select(static row => row.IsSelected);

    public IEnumerable<TextLabel> Labels() => Visible<TextLabel>();

    /// <summary>What can be seen of that kind in the scene on top; nothing while that still loads.</summary>
    private static IEnumerable<T> Visible<T>() where T : Component =>
        SceneManager.Instance.GetTopNode()?.Controller?.Object.GetInChildren<T>().Where(static item => item.Object.IsActiveInHierarchy) ?? [];
}
