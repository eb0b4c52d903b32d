using Kestrova.Common.Presentation.Mappers;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonPresentationMappersFactory : ICommonPresentationMappersFactory
{
    public IIllustrationViewModelMapper CreateIllustrationViewModelMapper() => new IllustrationViewModelMapper();
}
