namespace Nimbrook;

public enum ShoutCategoryID { EnemyAppear, UserDirect, BattleCry, Hi }

/// <summary>The speech bubbles. Their templates have these names.</summary>
public enum ShoutPrefabID { FloatingTextPro_ShoutRed, FloatingTextPro_ShoutYelloPurple }

/// <summary>What creatures and enemies call out.</summary>
public static class Shouts
{
    public static void Shout(ShoutCategoryID category, ShoutPrefabID bubble, DrawnObject above) => NotBuilt.Yet("shouts");
}
