/*
 * Drops one key from the builder's named context and returns the builder for chaining.
 */
namespace Nimbrook;

public partial class ContextDataBuilder
{
    public ContextDataBuilder RemoveData(string dataKey)
    {
        Context.GetInstance().RemoveData(contextName, dataKey);
        return this;
    }
}
