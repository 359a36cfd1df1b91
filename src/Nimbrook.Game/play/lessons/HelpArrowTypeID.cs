namespace Nimbrook;

/// <summary>The help arrows by what they point at. Sheets use the names.</summary>
public enum HelpArrowTypeID { NONE, ExitLevel, LevelWinGoal, InWorld_Generic, TomeTipPointer, MapButton, QuestStar, ScrollLock, ShopButton, DragonBook, Friends }
