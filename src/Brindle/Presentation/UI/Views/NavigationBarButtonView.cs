/*
 * Shows one entry of the navigation bar and recolours it by whether it is selected. Build only
 * arranges the parts; Refresh takes the colours from the environment, and runs on a change of
 * IsSelected, on Invalidate and when the button's style group changes. The white given in Build is
 * therefore only a start.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A button of the navigation bar: an icon over its name, on a lit capsule while its page shows.</summary>
public sealed class NavigationBarButtonView : AbstractButton
{
    private const float CapsuleWidth = 128;
    private const float CapsuleHeight = 76;

    private Panel _activeBackground = null!;
    private Graphic _icon = null!;
    private TextLabel _text = null!;

    public bool IsSelected
    {
        get;
        set
        {
            // The value is stored first because Refresh reads it. Setting the same value again
            // repaints too, and the parts must exist by then, so set it only on a built button.
            field = value;
            Refresh();
        }
    }

    public static NavigationBarButtonView Build(SceneObject parent, string icon, StringId name)
    {
        var face = Kit.Surface(parent, Color.Clear, 0, "NavigationBarButton");
        face.CatchesPointer = true;
        var item = face.Object;
        var capsule = Kit.Surface(item, Color.White, name: "ActiveBackground");
        // Icon and capsule share a middle 26 above the centre. The capsule reaches down to -12 and
        // the text up to -21, which leaves 9 between them.
        capsule.Transform.Center(CapsuleWidth, CapsuleHeight, 0, 26);
        var picture = Kit.Icon(item, icon, 60, Color.White);
        picture.Transform.Center(60, 60, 0, 26);
        var text = Kit.Text(item, name, Kit.FontSize.Caption, FontFace.Medium);
        text.Transform.Center(200, 50, 0, -46);
        return Kit.Tappable<NavigationBarButtonView>(item, item, view => (view._activeBackground, view._icon, view._text) = (capsule, picture, text));
    }

    public override void Invalidate() => Refresh();

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        // Changes that concern other style groups are passed over.
        if (eventArgs.Concerns(StyleGroupId.NavigationBarButtonView))
            Refresh();
    }

    protected override void PlayOnClickSfx() => GetAudio()?.PlayNavigationButtonClickSfx();

    private void Refresh()
    {
        var content = GetEnvironmentColor(
            IsSelected ? EnvironmentPropertyId.NavigationBarButtonActiveContentColor : EnvironmentPropertyId.NavigationBarButtonIdleContentColor);
        _icon.SetColor(content);
        _text.SetColor(content);
        _activeBackground.SetColor(GetEnvironmentColor(EnvironmentPropertyId.NavigationBarButtonActiveBackgroundColor));
        _activeBackground.Shadow = new(GetEnvironmentColor(EnvironmentPropertyId.NavigationBarButtonLightColor), 0, 28);
        // The capsule is coloured either way, but only the selected button shows it.
        _activeBackground.Object.SetActive(IsSelected);
    }
}
