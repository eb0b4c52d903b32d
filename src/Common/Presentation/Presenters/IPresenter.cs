namespace Kestrova.Common.Presentation.Presenters;

/// <summary>Decides what a screen shows and what its buttons do.</summary>
public interface IPresenter;

/// <summary>A presenter that is told about its view, and later that the view has gone.</summary>
public interface IPresenter<in T> : IPresenter
{
    void AttachView(T view);

    void DetachView();
}
