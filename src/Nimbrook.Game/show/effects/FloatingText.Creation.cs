namespace Nimbrook;

public enum InfoTextColorID { Blue, Green, Red, White, Yellow }
public enum TextAppearLocationID { OverlapObject, Left, Right, Above, Below }

// Made from templates that have a label. Each answers null or shows nothing when it cannot.
public sealed partial class FloatingText
{
    public static FloatingText? Create(string text, TextTypeID textType, Template? template, Vector3 position, float tilt, float scale) =>
        template.Alive()?.Create() is { } made ? FinishCreation(made, text, textType, position, tilt, scale) : null;

    /// <summary>Turns any node with a label into a floating text, or removes it.</summary>
    public static FloatingText? FinishCreation(Node obj, string text, TextTypeID textType, Vector3 position, float tilt, float scale) =>
        Write(obj, text, textType) ? Begin(obj, position, tilt, scale) : null;

    static bool Write(Node obj, string text, TextTypeID textType)
    {
        if (obj.Below<Label>() is not { } label)
        {
            GuiManager.ErrorMessage($"{obj.Name} has no label for \"{text}\"");
            obj.Destroy();
            return false;
        }

        if (textType == TextTypeID.LocKey) label.Term = text;
        else label.Text = text;
        return true;
    }

    /// <summary>Beside an object or over it, and staying with it when told so.</summary>
    public static FloatingText? CreateInfoText(string text, InfoTextColorID color, DrawnObject showOver, bool parentToObject = true, bool rotate = true, TextAppearLocationID location = TextAppearLocationID.Above)
    {
        if (PrefabDB.Find(PrefabDB.kPrefabName_TextInfoNormal_Base + color).Alive()?.Create() is not { } obj || !Write(obj, text, TextTypeID.Text)) return null;

        if (parentToObject) obj.Attach(showOver.m_localPositionAnimTarget);
        return Begin(obj, GetPositionForText(obj, showOver, location), rotate ? Tilt : 0, 1);
    }

    static FloatingText Begin(Node obj, Vector3 position, float tilt, float scale)
    {
        obj.WorldPosition = position;
        if (obj.Get<SpeechBubble>() == null)            // that looks for itself, when it knows how large it is
        {
            var words = Globals.GetTotalBounds(obj);
            obj.WorldPosition = position += new Vector3(OpenView.WayFor(Globals.Vec2(words.Min), Globals.Vec2(words.Max) + new Vector2(0, Rise)), 0);
        }
        var made = obj.GetOrAdd<FloatingText>();
        made.TakePlace(position);
        made.Init(tilt, scale);
        return made;
    }

    /// <summary>Where the middle of a text lies that just touches what is seen of an object.</summary>
    static Vector3 GetPositionForText(Node text, DrawnObject beside, TextAppearLocationID location)
    {
        var (thing, half) = (beside.Renderer.Alive()?.Bounds ?? new(beside.DrawnObjectPosition, default), Globals.GetTotalBounds(text).Size / 2);
        var at = thing.Center with { Z = beside.Z };
        return location switch
        {
            TextAppearLocationID.Left => at with { X = thing.Min.X - half.X },
            TextAppearLocationID.Right => at with { X = thing.Max.X + half.X },
            TextAppearLocationID.Above => at with { Y = thing.Max.Y + half.Y },
            TextAppearLocationID.Below => at with { Y = thing.Min.Y - half.Y },
            _ => at,
        };
    }
}
