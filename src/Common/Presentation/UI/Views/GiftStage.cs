using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The coloured stage on top of a dialog's card, where light opens around something given or won.</summary>
public static class GiftStage
{
    private const float PopSeconds = 0.5f;

    /// <summary>Call it before the card's texts and buttons, which follow below.</summary>
    /// <param name="dress">Builds what covers the ground behind the light.</param>
    public static SceneObject Build(SceneObject card, Action<SceneObject>? dress = null, float height = 560)
    {
        var column = card.Get<ColumnLayout>()!;
        column.Padding = column.Padding with { Left = 0, Top = 0, Right = 0 };
        var stage = new SceneObject("Stage", card);
        stage.Add<LayoutElement>(element => element.PreferredSize = new(Kit.DialogWidth, height));

        // Only the upper corners are round: the lower ones lie below the ground.
        var corners = new SceneObject("Corners", stage);
        corners.Transform.Fill(bottom: -Kit.DialogRadius);
        corners.Add<Clip>(static clip => clip.CornerRadius = Kit.DialogRadius);
        var ground = Kit.Surface(corners, Color.White, 0, "Ground");
        ground.Gradient = Palette.PrimaryGradient;
        ground.Transform.Top(height);
        ground.Object.Add<Clip>();
        dress?.Invoke(ground.Object);
        Kit.Light(ground.Object, 1500, 0).Get<Image>()!.Color = Palette.OnColor.WithAlpha(0.3f);
        return stage;
    }

    /// <summary>What the dialog is about: it pops up in the middle of the stage.</summary>
    public static Image Gift(SceneObject stage, string picture, float size)
    {
        var gift = Kit.Drawing(stage, picture, size);
        Motions.Scale(stage, gift.Transform, 0, 1, Curve.Overshoot(PopSeconds)).PlayOnAwake = true;
        return gift;
    }
}
