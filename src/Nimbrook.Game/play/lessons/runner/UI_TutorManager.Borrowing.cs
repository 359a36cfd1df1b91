namespace Nimbrook;

// What a tutorial changes of the player's own comes back at its end, however that comes about.
public sealed partial class UI_TutorManager
{
    /// <summary>Sets a value for as long as the tutorial runs. Answers what the player had, also when it was borrowed before.</summary>
    /// <param name="what">Names the thing that is changed.</param>
    /// <param name="isSaved">The player's value stands there while his game is saved.</param>
    public T Borrow<T>(string what, Func<T> get, Action<T> set, T value, bool isSaved = false) => NotBuilt.Yet("tutorials", get());

    /// <summary>Before the end.</summary>
    public void GiveBack(string what) => NotBuilt.Yet("tutorials");
}
