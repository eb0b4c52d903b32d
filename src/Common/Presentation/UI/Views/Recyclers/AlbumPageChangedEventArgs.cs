namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>An album shows another page; the previous one is -1 at first.</summary>
public class AlbumPageChangedEventArgs(AlbumView instigator, int activePageIndex, int prevPageIndex) : EventArgs
{
    public AlbumView Instigator { get; } = instigator;

    public int ActivePageIndex { get; } = activePageIndex;

    public int PrevPageIndex { get; } = prevPageIndex;
}
