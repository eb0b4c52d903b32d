namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonPresentationMappersFactory : ICommonPresentationMappersFactory;
