/*
 * Puts an avatar into the selectable frame of the base class, which builds ring, tick and tap
 * handling, and passes the image path on to it.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <inheritdoc />
public sealed class SelectableAvatarView : SelectablePictureView
{
    private AvatarView _avatar = null!;

    public static SelectableAvatarView Build(SceneObject parent, float diameter) => Build<SelectableAvatarView, AvatarView>(
        parent, diameter, static (face, size) => AvatarView.Build(face, size), static (view, avatar) => view._avatar = avatar);

    public override void SetImage(string path) => _avatar.SetImage(path);
}
