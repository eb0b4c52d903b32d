namespace Kestrova.Common.Presentation.Presenters;

/// <summary>What a presenter may ask of its screen.</summary>
public interface IView;
