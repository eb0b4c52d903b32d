using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>A ribbon across the board that says one thing and leaves.</summary>
internal sealed record Banner(SceneObject Object, SceneObject Content, TextLabel Text)
{
    private const float Height = 168;

    public static Banner Build(SceneObject parent, string name, ColorGradient color, string icon, Color iconColor)
    {
        var holder = new SceneObject(name, parent);
        var content = new SceneObject("Ribbon", holder);
        content.SetActive(false);
        content.Transform.Center(860, Height);
        content.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        content.Add<Panel>(panel =>
            (panel.Gradient, panel.CornerRadius, panel.Shadow) = (color, Height / 2, new Shadow(color.Evaluate(1).WithAlpha(0.38f), 18, 60)));
        var disc = new SceneObject("Disc", content);
        disc.Transform.Place(new(0, 0.5f), 120, 120, 24);
        disc.Add<Panel>(static panel => (panel.Color, panel.CornerRadius) = (Color.White.WithAlpha(0.2f), 60));
        var picture = new SceneObject("Icon", disc);
        picture.Transform.Center(72, 72);
        picture.Add<Image>(image => (image.Sprite, image.Color) = (Resources.Load<Sprite>(icon), iconColor));
        var text = new SceneObject("Text", content);
        text.Transform.Fill(164, 0, 60, 0);
        return new(holder, content, text.Add<TextLabel>(static label =>
            (label.Face, label.FontSize, label.MinFontSize, label.Color) = (FontFace.Bold, 68, 34, Color.White)));
    }

    /// <summary>
    /// The animation ends once the ribbon has come and stood for a while; it then stays for the rest and leaves by itself,
    /// so that play need not wait for it.
    /// </summary>
    public AbstractAnimation Play(float wait, float rest)
    {
        var enter = Motions.Enter(Object, Content, 0.26f, 0.7f);
        var exit = Motions.Exit(Object, Content, 0.24f);
        exit.StartDelay = rest;
        enter.EndDelay = wait;
        enter.AnimationStarted += exit.StopIfPlaying;
        enter.AnimationStarted += () => Content.SetActive(true);
        enter.AnimationEnded += exit.Play;
        return enter;
    }
}
