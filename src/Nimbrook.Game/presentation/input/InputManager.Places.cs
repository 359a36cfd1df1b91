namespace Nimbrook;

// Names of places for input files: "cell:12,7", and "thing:Dreamflower_1" for the first of its kind that can be seen.
public sealed partial class InputManager
{
    static void NamePlaces()
    {
        App.NamePlaces("cell", static name => name.Split(',') is [var x, var y] && int.TryParse(x, out int column) && int.TryParse(y, out int row) && Board.Exists
            ? new(Board.MapGridToWorld(column + 0.5f, row + 0.5f), 0) : null);
        App.NamePlaces("thing", static name => DrawnObject.GetDefObject(name)?.Find(static one => one.IsInASelectableState() && one.IsInView).Alive()?.Position3D);
    }
}
