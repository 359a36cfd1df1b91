namespace Nimbrook;

/// <summary>While somebody tidies or merges for the player, nobody else moves a thing.</summary>
static class Assistant
{
    public static void Begin(string textKey)
    {
        if (UIMostTopInteractiveMask.Exists) UIMostTopInteractiveMask.Instance.OpenOnlyBlockRaycast();
        Monster.PausedByGuide = true;
        UIManager.ShowUIFloatingText(LanguageManager.GetText(textKey));
    }

    public static void End()
    {
        if (UIMostTopInteractiveMask.Exists) UIMostTopInteractiveMask.Instance.Close();
        Monster.PausedByGuide = false;
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
    }
}
