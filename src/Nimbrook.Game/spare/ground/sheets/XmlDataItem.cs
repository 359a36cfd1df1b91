/*
 * Reads a child element's text; a missing element gives an empty text, also to Number.
 */
namespace Nimbrook;

public partial class XmlDataItem
{
    public string GetTextFromFirstElementWithName(string elementName) => GetFirstElementWithName(elementName)?.Text ?? "";
    public int GetTextAsIntFromFirstElementWithName(string elementName) => Number(GetTextFromFirstElementWithName(elementName));
}
