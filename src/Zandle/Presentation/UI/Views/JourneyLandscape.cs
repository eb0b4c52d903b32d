using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The mountains behind the journey's map. While the player climbs they sink, the near ones faster than the far ones.</summary>
public sealed class JourneyLandscape : Component
{
    private const float PictureWidth = 3240;

    /// <summary>Where clouds hang, seen from the middle of the lower edge, and how large they are.</summary>
    private static readonly (float X, float Y, float Scale)[] s_clouds =
    [
        (-350, 1420, 0.6f), (350, 1290, 0.8f), (240, 1790, 0.6f), (-320, 2010, 1), (370, 2230, 0.6f), (-310, 2550, 0.6f), (300, 2690, 0.8f),
        (-1180, 1460, 1), (-750, 1770, 0.6f), (-1330, 2190, 0.8f), (-780, 2430, 1), (960, 1530, 0.8f), (1440, 1820, 1), (860, 2150, 0.8f), (1310, 2490, 0.8f),
    ];

    private readonly List<(Transform Layer, float Foot, float Travel)> _layers = [];

    /// <summary>Stands on the parent's lower edge, whatever its width.</summary>
    public static JourneyLandscape Build(SceneObject parent) => new SceneObject("Landscape", parent).Add<JourneyLandscape>(static landscape =>
    {
        landscape.Object.Add<Clip>();
        var clouds = landscape.AddLayer("Clouds", 0, 0, 900);
        foreach (var (x, y, scale) in s_clouds)
            AddPicture(clouds, "Journey/cloud").Place(new(0.5f, 0), 420 * scale, 150 * scale, x, y);
        AddPicture(landscape.AddLayer("Far", 1200, 160, 560), "Journey/mountains_far");
        AddPicture(landscape.AddLayer("Near", 760, 130, 700), "Journey/mountains_near");
        AddPicture(landscape.AddLayer("Hills", 520, 0, 760), "Journey/hills");
    });

    /// <param name="height">0 at the foot of the mountain, 1 at its summit.</param>
    public void ShowFrom(float height)
    {
        // On whole pixels such large pictures are drawn much faster.
        foreach (var (layer, foot, travel) in _layers)
            layer.AnchoredPosition = new(0, MathF.Round((foot - travel * Math.Clamp(height, 0, 1)) * Screen.Scale) / Screen.Scale);
    }

    protected override void OnRectChanged()
    {
        // The widest windows see the whole picture, and then it grows with them.
        var scale = Math.Max(1, Transform.Width / PictureWidth);
        foreach (var (layer, _, _) in _layers)
            layer.LocalScale = new(scale, scale, 1);
    }

    private static Transform AddPicture(SceneObject layer, string picture)
    {
        var item = new SceneObject(picture, layer);
        item.Add<Image>(image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>(picture), false));
        return item.Transform;
    }

    private SceneObject AddLayer(string name, float height, float foot, float travel)
    {
        var layer = new SceneObject(name, Object);
        layer.Transform.Place(new(0.5f, 0), PictureWidth, height, 0, foot);
        _layers.Add((layer.Transform, foot, travel));
        return layer;
    }
}
