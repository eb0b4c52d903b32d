namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>Hears when a medium rectangle comes and goes.</summary>
public interface IMrecAdViewer
{
    void OnMrecShown(string placement);

    void OnMrecClosed(string placement);
}
