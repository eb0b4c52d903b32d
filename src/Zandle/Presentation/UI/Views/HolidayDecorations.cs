using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>How each season dresses the game up: a colour for every screen's ground, and small things that come and go on some.</summary>
public static class HolidayDecorations
{
    /// <summary>Every season has one decoration of this name, to fill a place that a screen gives it.</summary>
    public const string Name = "Decoration";

    private const float ShownSeconds = 5;
    private const float FadeSeconds = 0.9f;

    /// <summary>Beside what stands in the middle of a header.</summary>
    private static readonly (Vector2 At, float Size, float Turn)[] s_places =
    [
        (new(0.2f, 0.26f), 74, -14),
        (new(0.8f, 0.74f), 84, 18),
        (new(0.86f, 0.18f), 60, 40),
    ];

    public static void Register()
    {
        Register(HolidayEventIdViewModel.Halloween, static parent => HalloweenSpiderEffectBehaviour.Build(parent));
        Register(HolidayEventIdViewModel.ThanksgivingDay, static parent => BuildDrifting(parent, "HolidayEvents/ThanksgivingDay/Leaf"));
        Register(HolidayEventIdViewModel.Christmas, static parent => BuildDrifting(parent, "HolidayEvents/Christmas/Snowflake"));
    }

    /// <summary>Colours the ground of all screens, the open ones too.</summary>
    public static void ShowGround(HolidayEventIdViewModel season) => EnvironmentSystem.Instance.ApplyStyle(
        StyleGroupId.Application, season == HolidayEventIdViewModel.None ? "Default" : $"{season}", notify: true);

    /// <summary>Makes room for the season's decoration at the upper edge of a screen's ground.</summary>
    public static HolidayEventsContentView BuildPlace(SceneObject background, float height = 296)
    {
        var place = new SceneObject("Upper edge", background);
        place.Transform.Place(new(0.5f, 1), Screen.ReferenceWidth, height);
        return background.Add<HolidayEventsContentView>(view => view.HolidayEventsContent.AddRange(
            Enum.GetValues<HolidayEventIdViewModel>().Where(static season => season != HolidayEventIdViewModel.None)
                .Select(season => new HolidayEventContent(season) { LoadingContent = [new(Name, place)] })));
    }

    private static void Register(HolidayEventIdViewModel season, Func<SceneObject, Component> build)
    {
        var template = new Template<Component>(build);
        Resources.Register($"HolidayEvents/{season}/{Name}", () => template);
        Resources.Register($"HolidayEvents/{season}/Holiday Event Assets Library", () => new HolidayEventAssetsLibrary($"{season}", Name));
    }

    /// <summary>One picture at a time, now here, now there.</summary>
    private static HolidayEffectsBehaviour BuildDrifting(SceneObject parent, string picture)
    {
        var area = new SceneObject(Name, parent);
        List<HolidayEffect> effects = [.. s_places.Select(place => new HolidayEffect(ShownSeconds, 1, BuildPicture(area, picture, place)))];
        return area.Add<HolidayEffectsBehaviour>(view =>
            (view.PlayOnAwake, view.StartDelay, view.EffectsInterval, view.Effects) = (true, 1, (4, 12), effects));
    }

    private static SceneObject BuildPicture(SceneObject area, string picture, (Vector2 At, float Size, float Turn) place)
    {
        var item = new SceneObject("Picture", area);
        item.SetActive(false);
        item.Transform.Place(place.At, place.Size, place.Size);
        item.Transform.LocalEulerAngles = new(0, 0, place.Turn);
        item.Add<Image>(image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>(picture), false));
        var come = Motions.Fade(item, item, 0, 0.9f, Curve.Ease(FadeSeconds));
        var go = Motions.Fade(item, item, null, 0, Curve.Ease(FadeSeconds), ShownSeconds - 2.3f * FadeSeconds);
        item.Add<AnimationQueue>(queue => (queue.Animations, queue.PlayOnAwake) = ([come, go], true));
        return item;
    }
}
