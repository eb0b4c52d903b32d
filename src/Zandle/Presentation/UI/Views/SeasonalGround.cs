using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Dresses the ground of a menu's page for the present season by itself, so that it stays as it is when the page changes.</summary>
public sealed class SeasonalGround : Component
{
    private HolidayEventsContentView _content = null!;

    public static SceneObject Build(SceneObject page)
    {
        var ground = Kit.Background(page);
        ground.Add<SeasonalGround>(view => view._content = GameScene.HolidayTints(ground));
        return ground;
    }

    protected override void OnCreated()
    {
        var application = IZandleApplication.Impl.Instance!;
        if (application.GetInteractorsFactory().CreateHolidayEventsModel().FindActiveEvent() is { } season)
            _content.ShowContent(application.GetPresentationMappersFactory().CreateHolidayEventIdViewModelMapper().Map(season.Id));
    }

    protected override void OnDestroyed() => _content.HideActiveContent();
}
