namespace Nimbrook;

public enum InfoTextColorID { Blue, Green, Red, White, Yellow }

/// <summary>A few words in the world that pop up, rise a little and are gone after two seconds.</summary>
public sealed partial class FloatingText : Component
{
    const float SecondsToLive = 2, GrowSeconds = 0.3f, ShrinkSeconds = 0.15f;
    const float Rise = 0.35f, InFront = 2;
    const float LargestPoints = 525000;

    // From two merges on, larger and larger.
    static readonly string[] chainTemplates = ["SceneWorldUITitle_002", "SceneWorldUITitle_003", "SceneWorldUITitle_004", "SceneWorldUITitle_005"];

    static FloatingText? Create(string template, string text, Vector3 position, float tilt, float scale)
    {
        if (PrefabDB.Find(template).Alive()?.Create() is not { } node) return null;
        if (node.Below<Label>() is { } label) label.Text = text;

        node.WorldPosition = position - new Vector3(0, 0, InFront);
        node.Turn = Globals.Random(-tilt, tilt);
        node.Scale = new(0.01f, 0.01f, 1);
        Tween.Scale(node, new(scale, scale, 1), GrowSeconds).With(Ease.OutBack);
        Tween.MoveBy(node, new(0, Rise, 0), SecondsToLive);
        Tween.Scale(node, new(scale, 0.01f, 1), ShrinkSeconds).After(SecondsToLive - ShrinkSeconds);
        node.Destroy(afterSeconds: SecondsToLive);
        return node.Add<FloatingText>();
    }

    /// <summary>Above an object.</summary>
    public static FloatingText? CreateInfoText(string text, InfoTextColorID color, DrawnObject showOver)
    {
        const float above = 0.15f;
        var top = Globals.GetTotalBounds(showOver.m_root!).Max.Y;
        return Create("FloatingTextPro_InfoNormal_" + color, text, new(showOver.X, top + above, showOver.Z), tilt: 6, scale: 1);
    }

    /// <summary>Praise for merges that followed from one another. Larger numbers look grander.</summary>
    public static void CreateChainText(string key, int chainCount, Vector3 position) =>
        Create(chainTemplates[Math.Clamp(chainCount - 2, 0, chainTemplates.Length - 1)], LanguageManager.GetText(key), position, tilt: 12, scale: 1.2f);

    public static void CreateDeathHealedPointsText(int points, Vector3 position) => Create("SceneWorldUITitle_023", $"+{points}", position, tilt: 6, scale: 1);

    public static void CreateObjectMatchedPointsText(int points, DrawnObject over) =>
        Create("SceneWorldUITitle_023", $"+{points}", over.Position3D, tilt: 6, scale: 0.85f * (1 + 2 * MathF.Log(points) / MathF.Log(LargestPoints)));
}
