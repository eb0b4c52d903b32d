using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A page with a picture, a text below it, and perhaps a badge that speaks of time.</summary>
public sealed class IllustrationAlbumPage : View
{
    public ImageView Illustration { get; set; } = null!;

    public TextLabel Description { get; set; } = null!;

    public SceneObject TimerBadge { get; set; } = null!;

    public TextLabel TimerText { get; set; } = null!;

    /// <summary>The picture's width, unless it spans the page.</summary>
    public float PictureWidth { get; set; }

    public void SetIllustrations(string path) => Illustration.SetImage(path);

    public void SetDescription(string text) => Description.Text = text;

    public void SetFullWidth(bool fullWidth) => Illustration.Transform.Size =
        Illustration.Transform.Size with { X = fullWidth ? Transform.Size.X : PictureWidth };

    public void SetTimerLabel(string? text)
    {
        TimerBadge.SetActive(!string.IsNullOrEmpty(text));
        TimerText.Text = text ?? string.Empty;
    }
}
