namespace Nimbrook;

/// <summary>A cart of gems on a cloud in front of the camp: a tap opens the page where they are sold. It comes to whoever knows the islets well.</summary>
public sealed class Component_Vexa_WorldPremiumShortcut : Component, IGameObjectInputListener
{
    const int k_LEVEL_STARS_TO_UNLOCK = 30;

    static readonly Vector2 place = new(24.6f, -3);     // on the map of the camp

    static Component_Vexa_WorldPremiumShortcut? here;

    /// <summary>It is no part of the board and comes anew with each visit.</summary>
    internal static void Bring()
    {
        if (!Game.InHomeCampArea || here || LevelDataManager.TotalLevelStarsEarned < k_LEVEL_STARS_TO_UNLOCK || !PremiumShopSystem.IsPremiumShopActive) return;

        var at = Board.MapGridToWorld(place.X, place.Y);
        Assets.Get<Template>("Shop/GemCloud")!.Create(Board.Instance.Node).WorldPosition = new(at, at.Y);
    }

    protected override void OnCreated() => here = this;

    public void On_GameObject_Tapped()
    {
        if (!UIManager.HasUI() && !UI_TutorManager.Instance.IsTutoring()) PremiumShopSystem.ShowPanel();
    }
}
