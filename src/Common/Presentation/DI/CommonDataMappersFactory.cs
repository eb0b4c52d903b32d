namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonDataMappersFactory : ICommonDataMappersFactory;
