/*
 * Spaces floating texts by FloatingTextVexa.currentShowingCount, which goes up when a text is
 * asked for and comes down here only if its node or component is missing.
 */
namespace Nimbrook;

// Short texts that float up on a layer, one after the other.
public sealed partial class UIManager
{
    const string FloatingTextPath = "Prefabs/Vexa/GameUI/UI_FloatingText";
    const float SecondsBetweenTexts = 0.5f;

    public static void ShowUIFloatingText(string text, UILayer layer = UILayer.PopupFront)
    {
        if (GetUIParent(layer) is not { } uiParent) return;

        // The old count sets the delay: with two counted already, the third text waits 2 * 0.5 = 1
        // second.
        int before = FloatingTextVexa.currentShowingCount++;
        DelayInvoke.DelayDo(() => StartShowUIFloatingText(text, uiParent), before * SecondsBetweenTexts);
    }

    static void StartShowUIFloatingText(string text, Node uiParent) => UIPoolManager.Instance.SpawnAsync(FloatingTextPath, uiParent, node =>
    {
        if (node.Alive()?.Get<FloatingTextVexa>().Alive() is { } floating) floating.StartShow(text);
        else FloatingTextVexa.currentShowingCount--;
    });
}
