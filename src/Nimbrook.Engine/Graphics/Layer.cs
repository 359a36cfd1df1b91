namespace Nimbrook.Engine;

/// <summary>Sorting layers, back to front.</summary>
public enum Layer { Default, Shadows, FlyingShadows, FlyingObjects, OverWorldUI, WorldUI, FloatingText, InHand, UI, ScreenUI }

public static class Layers
{
    /// <summary>By the name that data and code use: "Flying Shadows", "Screen UI". Unknown names give Default.</summary>
    public static Layer Named(string name) => Enum.TryParse<Layer>(name.Replace(" ", ""), out var layer) ? layer : Layer.Default;
}
