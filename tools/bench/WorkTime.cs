using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Shardwake.Bench;

/// <summary>Seconds that this thread has really worked: what other programs take meanwhile doesn't count.</summary>
static unsafe class WorkTime
{
    const int ThisThread = 3;

    public static double now
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
            nint* time = stackalloc nint[2];
            _ = clock_gettime(ThisThread, time);
            return time[0] + time[1] / 1e9;
        }
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, nint* secondsAndNanoseconds);
}
