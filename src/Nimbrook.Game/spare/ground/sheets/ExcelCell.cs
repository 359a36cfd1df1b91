/*
 * Gives the cell's text without spaces; tabs and line breaks stay.
 */
namespace Nimbrook;

public partial class ExcelCell
{
    public string StringNoSpaces => cellData.Replace(" ", "");
}
