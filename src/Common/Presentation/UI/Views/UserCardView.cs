using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The account card of the settings: who plays, and whether their progress is safe.</summary>
public class UserCardView : View
{
    public AbstractButton BtnLogout { get; set; } = null!;

    public ImageView UserAvatar { get; set; } = null!;

    public TextLabel UserName { get; set; } = null!;

    public SceneObject IndicatorDataInDanger { get; set; } = null!;

    public SceneObject IndicatorDataInSafe { get; set; } = null!;

    public SceneObject HintLinkSocialAccount { get; set; } = null!;

    public SceneObject Line { get; set; } = null!;

    public Action<AbstractButton>? OnLogoutClickListener
    {
        get => BtnLogout.OnClickListener;
        set => BtnLogout.OnClickListener = value;
    }

    public void SetUser(string userName, string userAvatar)
    {
        UserName.Text = userName;
        UserAvatar.SetImage(userAvatar);
    }

    public void SetGuestVariantActive(bool guest)
    {
        BtnLogout.SetVisible(!guest);
        IndicatorDataInDanger.SetActive(guest);
        IndicatorDataInSafe.SetActive(!guest);
        HintLinkSocialAccount.SetActive(guest);
    }

    public void HideExtraInfo()
    {
        BtnLogout.SetVisible(false);
        foreach (var item in (SceneObject[])[IndicatorDataInDanger, IndicatorDataInSafe, HintLinkSocialAccount, Line])
            item.SetActive(false);
    }
}
