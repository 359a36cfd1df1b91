namespace Nimbrook;

/// <summary>The way to the islets tells when the camp's Glow has woken another one.</summary>
public sealed class UI_IsletsButton : Component
{
    public Node pip = null!;

    int glow = -1;

    protected override void OnFrame()
    {
        if (glow == DrawnObject.TotalDragonPower && !pip.IsOn) return;

        glow = DrawnObject.TotalDragonPower;
        pip.IsOn = LevelManager.Instance.HasIsletWoken;
    }
}
