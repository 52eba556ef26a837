using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Torvel.Desktop;

/// <summary>Plays the engine's voices on the system's sound device. Without a device it does nothing.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private readonly Mixer mixer = new();
    private readonly float[] buffer = new float[4096];
    private readonly SDL_AudioStream* stream;
    private GCHandle self;

    public SoundDevice()
    {
        // The engine keeps every sound's position itself, so the game runs alike when either call fails.
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return;

        self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec
        {
            format = SDL_AUDIO_F32,
            channels = 2,
            freq = Recording.Rate,
        };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(self));
        SetPaused(false);
    }

    public void Play(ReadOnlySpan<Voice> voices)
    {
        if (stream != null)
            mixer.Follow(voices);
    }

    /// <summary>A paused device asks for nothing, and so takes no processor time.</summary>
    public void SetPaused(bool paused)
    {
        if (stream != null)
            _ = paused ? SDL_PauseAudioStreamDevice(stream) : SDL_ResumeAudioStreamDevice(stream);
    }

    public void Dispose()
    {
        if (!self.IsAllocated)
            return;

        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint self, SDL_AudioStream* stream, int bytesWanted, int bytesInAll)
    {
        var device = (SoundDevice)GCHandle.FromIntPtr(self).Target!;
        for (var left = bytesWanted / sizeof(float); left > 0; left -= device.buffer.Length)
        {
            var part = device.buffer.AsSpan(0, Math.Min(left, device.buffer.Length));
            device.mixer.Mix(part);
            fixed (float* samples = part)
                SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
        }
    }
}
