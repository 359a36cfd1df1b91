namespace Nimbrook;

/// <summary>The star of a goal comes down clean and digs itself in. The earth stays where it was when somebody moves it.</summary>
public sealed class Element_GoalStar_Anim : Component
{
    const string Template = "Objects/StarDirt";
    const float SecondsUntilDirty = 0.25f;

    public Node SpriteWithDirt = null!;

    DrawnObject star = null!;
    Vector2 place;
    double landed;

    public static void PutOn(DrawnObject star)
    {
        if (PrefabDB.Find(Template).Alive()?.Create(star.Node).Get<Element_GoalStar_Anim>() is not { } made) return;

        (made.star, made.place, made.landed) = (star, star.Position2D, Time.Now + SecondsUntilDirty);
    }

    protected override void OnFrame()
    {
        if (!star || star.Position2D != place) Node.Destroy();
        else if (!SpriteWithDirt.IsOn && Time.Now >= landed) SpriteWithDirt.IsOn = true;
    }
}
