namespace Kestrova.Common.Presentation.Models;

/// <summary>How far a page, or a list on it, has come with loading.</summary>
public enum ContentState
{
    None = 0,
    Loading = 1,
    Empty = 2,
    Available = 3,
}
