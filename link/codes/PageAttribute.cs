/*
 * Numbers the attributes that Send_PavoSetAttribute and Send_PavoGetAttribute write as one byte
 * after the element's hash.
 */
namespace Shardwake.Link;

/// <summary>Attributes of a page's elements.</summary>
public enum PageAttribute : byte
{
    Src = 6, Href = 7, Data = 8, Loop = 10, Autoplay = 11, Draggable = 12, DataDrop = 13, OrientationLock = 14,
    Name = 15, Value = 16, Rel = 17, DataLang = 18, DataPal = 19,
}
