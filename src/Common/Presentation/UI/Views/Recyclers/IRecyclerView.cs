namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>A list that shows what an adapter offers.</summary>
public interface IRecyclerView
{
    void SetAdapter(IRecyclerViewAdapter adapter);
}
