namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>Shapes an album's pages while they move.</summary>
public interface IAlbumPageTransitionListener
{
    /// <summary>The offset runs from 0 to 1 for a page that arrives and from 0 to -1 for one that leaves.</summary>
    void OnAlbumPageTransition(AlbumView album, ViewHolder page, float offset);
}
