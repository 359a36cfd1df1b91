namespace Nimbrook;

/// <summary>One thing with its number, as lists of rewards, shops and tasks show it.</summary>
public partial class UICommonIconItem : Component
{
    public Component_Vexa_DrawnObjectIcon drawnObjectIcon = null!;
    public Label countLabel = null!, objNameLabel = null!;

    public Task<DrawnObject?> InitIcon(string iconPrefabName, int count, bool isUnlimitedWork = false, bool removeParticleSystems = true) => NotBuilt.Yet("things on panels", Task.FromResult<DrawnObject?>(null));
    public void InitIconAsync(string iconPrefabName, int count, bool isUnlimitedWork = false, bool removeParticleSystems = true) => InitIcon(iconPrefabName, count, isUnlimitedWork, removeParticleSystems).Forget();
}
