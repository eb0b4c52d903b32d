using Kestrova.Common.Presentation.DI;

namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes what turns the game's entities into view models, a new one on each call.</summary>
public interface IZandlePresentationMappersFactory : ICommonPresentationMappersFactory;
