using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells whose icon a variant has.</summary>
public interface IGameVariantMapper
{
    GameVariant Map(BrindleGameId gameVariant);
}
