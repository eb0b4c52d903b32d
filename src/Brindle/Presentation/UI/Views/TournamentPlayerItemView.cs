using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A player's row in a tournament or among the best of all time.</summary>
public sealed class TournamentPlayerItemView : PlayerItemView
{
    public static TournamentPlayerItemView Build(SceneObject parent) => Build<TournamentPlayerItemView>(parent);
}
