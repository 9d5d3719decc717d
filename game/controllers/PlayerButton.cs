namespace Shardwake;

/// <summary>What counts as a button of a controller. The disc has four for its directions and one for itself.</summary>
public enum PlayerButton { TouchScreen, BlueButton, RedButton, AnyButton, HomeButton, DpadUp, DpadDown, DpadLeft, DpadRight, DiscButton }
