using Kestrova.Common.Presentation.Mappers;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes what turns the shared entities into view models, a new one on each call.</summary>
public interface ICommonPresentationMappersFactory
{
    IIllustrationViewModelMapper CreateIllustrationViewModelMapper();
}
