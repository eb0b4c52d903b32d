namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes the single operations that both games share, a new one on each call.</summary>
public interface ICommonFunctionsFactory;
