using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What a screen that trades an ad for lightbulbs must be able to open.</summary>
public interface ILightbulbOfferView : IView
{
    void OpenMessageBox(MessageBoxDialogViewModel messageBox);

    void OpenAdDialog(AdDialogViewModel adDialog);
}
