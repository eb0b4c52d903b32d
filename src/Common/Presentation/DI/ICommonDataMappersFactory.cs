namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes what turns the back end's records into the shared entities, a new one on each call.</summary>
public interface ICommonDataMappersFactory;
