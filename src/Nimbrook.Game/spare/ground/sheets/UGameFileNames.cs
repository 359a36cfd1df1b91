/*
 * Tells whether an old name has an entry in newNames.
 */
namespace Nimbrook;

public partial class UGameFileNames
{
    public bool ContainsName(string oldName) => newNames.ContainsKey(oldName);
}
