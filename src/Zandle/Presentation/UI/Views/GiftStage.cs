using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The coloured stage on top of a dialog's card, where light opens around something given or won.</summary>
public static class GiftStage
{
    private const float Height = 560;
    private const float PopSeconds = 0.5f;

    /// <summary>Call it before the card's texts and buttons, which follow below.</summary>
    /// <param name="dress">Builds what covers the indigo ground behind the light.</param>
    public static SceneObject Build(SceneObject card, Action<SceneObject>? dress = null)
    {
        var column = card.Get<ColumnLayout>()!;
        column.Padding = column.Padding with { Left = 0, Top = 0, Right = 0 };
        var stage = ResultParts.Slot(card, "Stage", Kit.DialogWidth, Height);

        // Only the upper corners are round: the lower ones lie below the ground.
        var corners = new SceneObject("Corners", stage);
        corners.Transform.Fill(bottom: -Kit.DialogRadius);
        corners.Add<Clip>(static clip => clip.CornerRadius = Kit.DialogRadius);
        var ground = Kit.Surface(corners, Color.White, 0, "Ground");
        ground.Gradient = Palette.PrimaryGradient;
        ground.Transform.Top(Height);
        ground.Object.Add<Clip>();
        dress?.Invoke(ground.Object);
        ResultParts.Light(ground.Object, 1500, 0).Get<Image>()!.Color = Palette.OnColor.WithAlpha(0.3f);
        return stage;
    }

    /// <summary>What the dialog is about: it pops up in the middle of the stage.</summary>
    public static Image Gift(SceneObject stage, string picture, float size)
    {
        var gift = ResultParts.Picture(stage, picture, size);
        Motions.Scale(stage, gift.Transform, 0, 1, Curve.Overshoot(PopSeconds)).PlayOnAwake = true;
        return gift;
    }
}
