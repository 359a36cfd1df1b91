namespace Nimbrook;

/// <summary>For developers: all that the Far Shore has, by the names of the sheet. Its buttons make a picture anew.</summary>
public sealed class UIPanel_Discovery_Test : PopupUIBase
{
    public const string Address = "Prefabs/Vexa/Popup/UIPanel_Discovery_Test";

    public Node cloneItem = null!;
    public Grid Grid = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        foreach (var kind in MatchObjectDefinition.GetDefinitionsForCategories([nameof(CategoryID.DemonIsland)]))
        {
            var item = cloneItem.Copy(Grid.Node);
            item.IsOn = true;
            var icon = item.Child("2")!.Get<UICommonIconItem>()!;
            icon.InitIconAsync(kind.PrefabName, 0);
            item.Child("5")!.Get<Label>()!.Text = kind.PrefabName;
            item.Child("3")!.On().Tapped = _ =>
            {
                icon.DestroyIcon();
                icon.InitIconAsync(kind.PrefabName, 0);
            };
        }
    }
}
