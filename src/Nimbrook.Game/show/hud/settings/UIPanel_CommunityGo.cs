namespace Nimbrook;

/// <summary>The ways to the pages where players meet. One without an address does not show.</summary>
public sealed class UIPanel_CommunityGo : PopupUIBase
{
    public List<Node> pages = [];               // filled by the template, in the order of their addresses

    public static bool HasPages => Array.Exists(Consts.CommunityAddresses, static address => address != "");

    public override void InitPanel()
    {
        InitAsPopup();
        for (int i = 0; i < pages.Count; i++)
        {
            string address = Consts.CommunityAddresses[i];
            pages[i].IsOn = address != "";
            pages[i].On().Tapped += _ => GameLoginC.ShowPage(address);
        }
    }
}
