using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A style of the application, as its background.</summary>
public sealed class ApplicationStylePreviewView : StylePreviewView
{
    private BackgroundView _previewImage = null!;

    public static ApplicationStylePreviewView Build(SceneObject parent) => Build<ApplicationStylePreviewView>(parent, static (sample, view) =>
    {
        var picture = new SceneObject("Preview", sample).Add<Image>(static image => image.CatchesPointer = false);
        view._previewImage = picture.Object.Add<BackgroundView>(background => background.Image = picture);
    });

    public override void SetStylePreview(string styleId) => _previewImage.SetStyle(StyleGroupId.ApplicationPreview, styleId);
}
