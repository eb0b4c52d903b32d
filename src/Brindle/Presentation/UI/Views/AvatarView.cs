using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A player's round picture.</summary>
public sealed class AvatarView : RoundButton
{
    private ImageView _avatar = null!;

    /// <param name="isButton">Whether it takes taps itself; on a card that is one button it lets them through.</param>
    public static AvatarView Build(SceneObject parent, float diameter, bool isButton = false)
    {
        var avatar = Kit.Avatar(parent, diameter);
        avatar.Object.Get<CanvasGroup>()!.CatchesPointer = isButton;
        var button = avatar.SelfButton;
        avatar.SelfButton = null; // a tap clicks once
        return avatar.Object.Add<AvatarView>(view => (view._avatar, view.SelfButton, view.Content) = (avatar, button, avatar.Object));
    }

    public void SetImage(string image) => _avatar.SetImage(image);

    public override void Invalidate()
    {
        // A picture has its own colours.
    }
}
