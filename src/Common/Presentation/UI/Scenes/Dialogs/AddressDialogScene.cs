using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Tells a web or mail address that the system has no program for, and lets the player take it along.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class AddressDialogScene : AppSceneController
{
    public const string Endpoint = "AddressDialog";

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _address.Text = GetReadable(SceneArgs<string>.Read(Args) ?? string.Empty);
        _closeArea.OnTouchListener = _ => CloseScene();
        _btnClose.OnClickListener = _ => CloseScene();
        _btnCopy.OnClickListener = _ => Copy();
    }

    protected override void OnBackButtonPressed() => CloseScene();

    /// <summary>Of a mail that was begun only whom it goes to.</summary>
    private static string GetReadable(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeMailto ? $"{uri.UserInfo}@{uri.Host}" : address;

    private void Copy()
    {
        GameHost.Current?.Clipboard = _address.Text;
        _btnCopy.SetText(StringId.LobbyCopiedText);
    }
}
