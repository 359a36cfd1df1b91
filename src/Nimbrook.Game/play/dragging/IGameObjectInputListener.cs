namespace Nimbrook;

/// <summary>A component that hears what the pointer does to the outline on its node.</summary>
public interface IGameObjectInputListener
{
    void On_GameObject_Tapped() { }
    void On_GameObject_DoubleTapped() { }

    /// <summary>In each frame in which the finger stays on what it pressed.</summary>
    void On_GameObject_Held() { }
    void On_GameObject_Released() { }

    /// <summary>In each frame in which the pointer is over it and nothing is pressed.</summary>
    void On_GameObject_Hovered() { }
}
