namespace Kestrova.Engine;

/// <summary>Brings a drawn frame onto the window.</summary>
internal interface IWindowSurface : IDisposable
{
    void Draw();
}
