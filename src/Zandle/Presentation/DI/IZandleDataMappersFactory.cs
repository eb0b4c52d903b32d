namespace Kestrova.Zandle.Presentation.DI;

/// <summary>Makes what turns stored and back-end records into the game's entities, a new one on each call.</summary>
public interface IZandleDataMappersFactory;
