using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>Windows asks whether keys shall stick when Shift is pressed five times, and takes the focus for it. In a game that happens in every fight.</summary>
static unsafe class StickyKeys
{
    const uint Read = 0x3a, Write = 0x3b;
    const uint AreOn = 1, ByShift = 4, WithQuestion = 8;

    struct Setting
    {
        public uint size, flags;
    }

    /// <summary>What the player had chosen; nothing while it holds.</summary>
    static Setting? own;

    /// <summary>Who needs them has them on, and keeps them. Nothing of this outlives the session, however the game ends.</summary>
    public static void AskNobody()
    {
        var setting = new Setting { size = (uint)sizeof(Setting) };
        if (!OperatingSystem.IsWindows() || own != null || SystemParametersInfoW(Read, setting.size, &setting, 0) == 0) return;
        if ((setting.flags & AreOn) != 0) return;
        own = setting;
        setting.flags &= ~(ByShift | WithQuestion);
        _ = SystemParametersInfoW(Write, setting.size, &setting, 0);
    }

    public static void AskAsBefore()
    {
        if (own is not { } setting) return;
        _ = SystemParametersInfoW(Write, setting.size, &setting, 0);
        own = null;
    }

    [DllImport("user32")] static extern int SystemParametersInfoW(uint action, uint size, Setting* setting, uint change);
}
