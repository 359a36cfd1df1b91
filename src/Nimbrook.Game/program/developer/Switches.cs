using System.Reflection;

namespace Nimbrook;

/// <summary>Every switch of the developers, each a tool that turns it.</summary>
static class Switches
{
    public static IEnumerable<DeveloperTool> Tools => Of(typeof(DEBUG), null).Concat(DebugSetting.Instance is { } settings ? Of(typeof(DebugSetting), settings) : [])
        .Append(Turning(nameof(ZelOptions.CompleteIAPTransactions), static () => ZelOptions.Current.CompleteIAPTransactions, static value => ZelOptions.Current.CompleteIAPTransactions = value))
        .Append(Turning(nameof(GameLoginC.TestBilling), static () => GameLoginC.TestBilling, static value => GameLoginC.TestBilling = value))
        .Append(Turning(nameof(Game.PausedByPlayer), static () => Game.PausedByPlayer, static value => Game.PausedByPlayer = value))
        .Append(Turning(nameof(MasterObjectMover.AllowTapTapToSwapObjects), static () => MasterObjectMover.AllowTapTapToSwapObjects, static value => MasterObjectMover.AllowTapTapToSwapObjects = value))
        .Append(Turning(nameof(MasterObjectMover.MouseDownOnNewObjectAlwaysSelectsNewObject), static () => MasterObjectMover.MouseDownOnNewObjectAlwaysSelectsNewObject,
            static value => MasterObjectMover.MouseDownOnNewObjectAlwaysSelectsNewObject = value))
        .OrderBy(static tool => tool.Name, StringComparer.Ordinal);

    static IEnumerable<DeveloperTool> Of(Type type, object? owner) =>
        type.GetFields(BindingFlags.Public | (owner == null ? BindingFlags.Static : BindingFlags.Instance)).Where(static field => field.FieldType == typeof(bool))
            .Select(field => Turning(field.Name, () => (bool)field.GetValue(owner)!, value => field.SetValue(owner, value)));

    static DeveloperTool Turning(string name, Func<bool> read, Action<bool> write) => new($"{name}: {(read() ? "on" : "off")}", () => write(!read()));
}
