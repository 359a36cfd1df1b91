namespace Nimbrook;

/// <summary>One thing with its number, as lists of rewards, shops and tasks show it. A tap tells what it is.</summary>
public partial class UICommonIconItem : Component
{
    public UILayer showInfoPanelOnLayer = UILayer.MostTop;
    public bool anchorToBottomOfBounds, guideDiscovery = true;
    public Component_Vexa_DrawnObjectIcon drawnObjectIcon = null!;
    [MayBeEmpty] public Label countLabel = null!, objNameLabel = null!;

    /// <summary>For work without a break the count is its seconds.</summary>
    public Task<DrawnObject?> InitIcon(string iconPrefabName, int count, bool isUnlimitedWork = false, bool removeParticleSystems = true) => Task.FromResult(Show(iconPrefabName, count, isUnlimitedWork));
    public void InitIconAsync(string iconPrefabName, int count, bool isUnlimitedWork = false, bool removeParticleSystems = true) => Show(iconPrefabName, count, isUnlimitedWork);

    public void Show(RewardItem reward)
    {
        Show(reward.PrefabName, reward.Num, isUnlimitedWork: false);
        if (reward.IsBuff) countLabel.Text = reward.GetNumText();
    }

    DrawnObject? Show(string iconPrefabName, int count, bool isUnlimitedWork)
    {
        SetCountLabel(count, isUnlimitedWork);
        drawnObjectIcon.Node.IsOn = !string.IsNullOrWhiteSpace(iconPrefabName);
        if (!drawnObjectIcon.Node.IsOn) return null;

        if (isUnlimitedWork) iconPrefabName = GoodsData.ThingForWork(count);
        var made = DrawnObject.MakeIcon(iconPrefabName, drawnObjectIcon, anchorToBottomOfBounds);
        UpdateNameInfo();
        return made;
    }

    /// <summary>Hidden below 1.</summary>
    public void SetCountLabel(int count, bool isUnlimitedWork)
    {
        countLabel.Node.IsOn = count > 0;
        countLabel.Text = isUnlimitedWork ? UIGlobal.GetFormatTime(count) : $"x{count}";
    }

    public void UpdateCountLabel(int count)
    {
        countLabel.Node.IsOn = true;
        countLabel.Text = $"x{count}";
    }

    public void UpdateNameInfo()
    {
        if (GetDrawnObject() is { Definition: { } def }) objNameLabel.Text = def.Name;
    }

    public DrawnObject? GetDrawnObject() => drawnObjectIcon.m_drawnObject.Alive();
    public void DestroyIcon() => drawnObjectIcon.DestroyDrawnObject();
    public void DisableClickOnInfo() => drawnObjectIcon.Node.On().Tapped = null;

    public void OnInfo()
    {
        if (GetDrawnObject() is not { Definition: { } def }) return;        // a mere picture, or not drawn yet

        if (def.HasCategory(CategoryID.Wonders) || def.HasCategory(CategoryID.EventWonder) || def.HasCategory(CategoryID.castle))
        {
            Features.Run(static feature => feature.ShowWonder, def);
            return;
        }
        if (Game.InDemonIsland) guideDiscovery = false;
        UIManager.Show(
            UIGlobal.InfoOf(def, def.Rarity is { } rarity && rarity.Rareness > RarityID.Common, null, guideDiscovery), showInfoPanelOnLayer, hideOpenUI: false,
            firstUIShowTween: true, success: StayAsYouAre);
    }

    /// <summary>The panel on which it is stays visible and is not shown again.</summary>
    static void StayAsYouAre(PopupUIBase? info)
    {
        if (info.Alive() is Component_Vexa_ModalDialog1ButtonPlain dialog) dialog.closeShowLastUI = false;
    }
}
