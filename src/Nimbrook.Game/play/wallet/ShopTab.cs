namespace Nimbrook;

/// <summary>The tabs of the shop. Stored nowhere, but features and lessons go by their order.</summary>
public enum ShopTab { Timed, Egg, Build, Chest, Premium, Island, Offers }
