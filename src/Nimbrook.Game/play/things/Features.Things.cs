namespace Nimbrook;

public static partial class Features
{
    static Feature Things() => new()
    {
        Tables = [new("objects", MatchObjectDefinition.LoadMatchObjectDefs, IsVital: true, LoadScriptID.MatchObjectDefinitions)],
        LeavePlace = DrawnObject.SceneChangeCleanup,
    };
}
