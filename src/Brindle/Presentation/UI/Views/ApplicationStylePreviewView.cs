using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A style of the application, as a small screen.</summary>
public sealed class ApplicationStylePreviewView : StylePreviewView
{
    /// <summary>Only a part of the background is seen, large enough to recognise its pattern.</summary>
    private const float PictureHeight = 860;

    private BackgroundView _previewImage = null!;
    private ScreenSampleView _screen = null!;

    public static ApplicationStylePreviewView Build(SceneObject parent) => Build<ApplicationStylePreviewView>(parent, static (sample, view) =>
    {
        var picture = new SceneObject("Preview", sample).Add<Image>(static image => (image.Type, image.CatchesPointer) = (ImageType.Repeated, false));
        picture.Transform.Place(new(0.5f, 0.5f), Width, PictureHeight);
        view._previewImage = picture.Object.Add<BackgroundView>(background => background.Image = picture);
        view._screen = ScreenSampleView.Build(sample);
    });

    public override void SetStylePreview(string styleId)
    {
        _previewImage.SetStyle(StyleGroupId.ApplicationPreview, styleId);
        _screen.SetStyle(StyleGroupId.Application, styleId);
    }
}
