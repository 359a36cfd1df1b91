namespace Nimbrook;

/// <summary>The way to the islets tells when the camp's Glow has woken another one.</summary>
public sealed class UI_IsletsButton : Component
{
    public Node pip = null!;

    int shownSecond = -1;

    protected override void OnFrame()
    {
        int second = (int)Time.RealNow;
        if (second == shownSecond) return;

        shownSecond = second;
        pip.IsOn = LevelManager.Instance.HasIsletWoken;
    }
}
