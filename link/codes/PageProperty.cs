/*
 * Numbers the style properties that the game sets or asks for on a page's elements.
 * Send_PavoSetValue, Send_PavoGetValue and Send_PavoSetString write the number as one byte after
 * the element's hash, whereas a PageItem has room for four bytes in its own property field. The
 * numbers are what both ends must agree on, so an existing one has to keep its meaning.
 */
namespace Shardwake.Link;

/// <summary>Properties of a page's elements.</summary>
public enum PageProperty : byte
{
    /// <summary>
    /// None is 0 and therefore also what a PageProperty holds when nobody has set it.
    /// </summary>
    None = 0, Width = 1, Height = 2, MinWidth = 3, MinHeight = 4, MaxWidth = 5, MaxHeight = 6, Background = 7,
    BackgroundColor = 8, BackgroundPosition = 9, BackgroundPositionX = 10, BackgroundPositionY = 11,
    BackgroundImage = 12, Display = 13, Border = 14, BorderWidth = 15, BorderRadius = 16, BorderColor = 17, Margin = 18,
    MarginLeft = 19, MarginRight = 20, MarginTop = 21, MarginBottom = 22, Padding = 23, PaddingLeft = 24,
    PaddingRight = 25, PaddingTop = 26, PaddingBottom = 27, Left = 28, Right = 29, Top = 30, Bottom = 31, Center = 32,
    Color = 33, Font = 34, FontSize = 35, FontFamily = 36, Position = 37, Animation = 38, AnimationName = 39,
    AnimationDuration = 40, AnimationTimingFunction = 41, AnimationDelay = 42, AnimationIterationCount = 43,
    AnimationDirection = 44, AnimationFpara1 = 45, AnimationFpara2 = 46, AnimationFpara3 = 47, AnimationFpara4 = 48,
    Opacity = 49, MixBlendMode = 50, Transform = 51, Scale = 52, ScaleX = 53, ScaleY = 54, TransformOrigin = 55,
    TransformOriginX = 56, TransformOriginY = 57, Rotate = 58, Transition = 59, ZIndex = 60, TranslateX = 61,
    TranslateY = 62, TextAlign = 63, Direction = 64, BorderImage = 65, BorderImageSource = 66, BorderImageSlice = 67,
    BorderImageRepeat = 68, BorderImageFill = 69, TransitionDuration = 70, TransitionTimingFunction = 71,
    TransitionProperty = 72, VeltraAudioAutoplay = 73, Overflow = 74, VeltraVibrate = 75, VeltraVibrateCount = 76,
    BackgroundSize = 77, BackgroundSizeX = 78, BackgroundSizeY = 79, TransitionFpara1 = 80, TransitionFpara2 = 81,
    TransitionFpara3 = 82, TransitionFpara4 = 83, TextShadow = 84, TextShadowH = 85, TextShadowV = 86,
    TextShadowColor = 87, LineHeight = 88, TransitionDelay = 89, AnimationPlayState = 90, VeltraQuiraTrigger = 91,
    /// <summary>
    /// The numbers run without a gap from 0 to 95 and Error takes the top of the byte, so 96 to 254
    /// are free for new properties.
    /// </summary>
    VerticalAlign = 92, Filter = 93, HueRotate = 94, Maxx = 95, Error = 255,
}
