namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>A view model that can tell whether another one looks the same, so that its view needs no refresh.</summary>
public interface IViewState<in T>
{
    bool IsViewStateEquals(T other);
}
