namespace Nimbrook;

public static class ColorExtension
{
    public static Color GetNewColorWithDifferentAlpha(this Color color, float alpha) => color with { A = alpha };
}

public static partial class Extensions
{
    /// <summary>At its start, ready to play forwards.</summary>
    public static void ToFrom(this WidgetTween tweener) => Rest(tweener, forward: true);
    /// <summary>At its end, ready to play backwards.</summary>
    public static void ToTo(this WidgetTween tweener) => Rest(tweener, forward: false);

    public static string PrefabNameBySprite(this string s) => s;
    public static string GetPrefabNameForDrawingBoard(this string s) => s switch { "gems" => "Hard2", "AM" => "temp_AM", _ => s };

    /// <summary>Takes its own life and its effects from a thing that is only shown.</summary>
    public static void DealExtraForUI(this Node? target)
    {
        if (!target) return;

        target.Get<DrawnObject>().SetEnable(false);
        Globals.RemoveAllParticleSystemsFrom(target);
    }

    public static DrawObjectForNormal DealExtraForNormal(this Node target)
    {
        target.DealExtraForUI();
        return target.GetOrAdd<DrawObjectForNormal>();
    }

    /// <summary>The template of the icon for a word of a sheet.</summary>
    public static string GetPrefabName(this string s)
    {
        string name = UIHelper.GetPrefabNameByString(s) ?? "";
        if (MatchObjectDefinition.TryGetValue(name, out _)) return name;

        if (name == "") Log.Error("GetPrefabName s is Null!");
        return Icons + name;
    }
}
