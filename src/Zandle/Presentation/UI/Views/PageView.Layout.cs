using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class PageView
{
    /// <summary>Fills its parent; what the page shows is built under the content that it hands over.</summary>
    public static PageView Build(SceneObject parent, string name, Action<SceneObject> fill, bool visible = false)
    {
        var page = new SceneObject(name, parent);
        var content = new SceneObject("Content", page);
        content.SetActive(visible);
        fill(content);
        return page.Add<PageView>(view =>
        {
            (view._content, view.IsVisible) = (content, visible);
            view._enterAnimation = Motions.Enter(page, content, 0.2f, 0.98f);
            view._exitAnimation = Motions.Exit(page, content);
        });
    }
}
