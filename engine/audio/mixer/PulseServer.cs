/*
 * Asks the PulseAudio server whether it names a default output, and answers yes, no, or null when
 * that can't be learned. HasOutput blocks its caller: it turns libpulse's main loop by hand until
 * the context is connected and the question is answered. Hear is called from within that loop, on
 * the same thread, and writes the answer through a pointer.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>The PulseAudio server of a Linux system.</summary>
static unsafe class PulseServer
{
    const string Library = "libpulse.so.0";
    const uint StartNone = 1;
    /// <summary>
    /// Context states count upwards, so below Ready is still connecting, and Failed or more is
    /// over. Running is the state of an operation, not of a context.
    /// </summary>
    const int Ready = 4, Failed = 5, Running = 0;

    /// <summary>Where default_sink_name lies in libpulse's pa_server_info, in bytes: four pointers and a pa_sample_spec come before it.</summary>
    const int UsualOutput = 48;

    /// <summary>Nothing when none runs. SDL (seen in 3.5.0-f0e99e7, with PulseAudio 16.1) crashes when it connects to one that has nowhere to play.</summary>
    public static bool? HasOutput()
    {
        // The library is loaded by hand first, because the imports below would throw where it
        // isn't installed.
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _)) return null;
        bool? hasOutput = null;
        nint loop = pa_mainloop_new(), context = pa_context_new(pa_mainloop_get_api(loop), "Shardwake");
        if (pa_context_connect(context, 0, StartNone, 0) >= 0)
        {
            while (pa_context_get_state(context) < Ready) _ = pa_mainloop_iterate(loop, 1, null);
            if (pa_context_get_state(context) < Failed)
            {
                // The pointer leads to a local on this stack, so the method must not return before
                // the operation has stopped running.
                nint question = pa_context_get_server_info(context, &Hear, &hasOutput);
                while (pa_operation_get_state(question) == Running) _ = pa_mainloop_iterate(loop, 1, null);
                pa_operation_unref(question);
            }
            pa_context_disconnect(context);
        }
        pa_context_unref(context);
        pa_mainloop_free(loop);
        return hasOutput;
    }

    /// <summary>
    /// In a 64-bit process four pointers take 32 bytes and the sample spec 12; the next pointer is
    /// aligned from 44 to 48.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(nint context, nint answer, bool?* hasOutput) =>
        *hasOutput = answer == 0 ? null : Marshal.ReadIntPtr(answer, UsualOutput) != 0;

    [DllImport(Library)] static extern nint pa_mainloop_new();
    [DllImport(Library)] static extern nint pa_mainloop_get_api(nint loop);
    [DllImport(Library)] static extern int pa_mainloop_iterate(nint loop, int waits, int* result);
    [DllImport(Library)] static extern void pa_mainloop_free(nint loop);
    [DllImport(Library)] static extern nint pa_context_new(nint api, string name);
    [DllImport(Library)] static extern int pa_context_connect(nint context, nint server, uint flags, nint spawn);
    [DllImport(Library)] static extern int pa_context_get_state(nint context);
    [DllImport(Library)] static extern void pa_context_disconnect(nint context);
    [DllImport(Library)] static extern void pa_context_unref(nint context);
    [DllImport(Library)] static extern int pa_operation_get_state(nint operation);
    [DllImport(Library)] static extern void pa_operation_unref(nint operation);

    [DllImport(Library)]
    static extern nint pa_context_get_server_info(nint context, delegate* unmanaged[Cdecl]<nint, nint, bool?*, void> hear, bool?* hasOutput);
}
