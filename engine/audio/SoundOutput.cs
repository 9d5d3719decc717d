namespace Shardwake.Engine;

/// <summary>Turns the game's wishes into voices of the mixer, heard from where the camera is.</summary>
sealed class SoundOutput : IDisposable
{
    /// <summary>Up to here, the depth of the plane of play, a sound loses nothing.</summary>
    const float NearDistance = 32;

    /// <summary>Frames after which a series begins anew.</summary>
    const int SeriesPause = 30;

    sealed class Group(Sound sound)
    {
        public readonly Sound sound = sound;
        public readonly (MixVoice voice, int life)[] playing = new (MixVoice, int)[sound.limit];
        public int next, step, lastFrame = -SeriesPause;
    }

    readonly World world = World.current;
    readonly Func<string, Score?> playlists;
    readonly Dictionary<string, Group> groups;
    readonly List<(MixVoice voice, int life, SceneObject target, float volume)> followers = [];
    readonly Random dice = new();
    Home home = Home.Usual;

    public readonly Mixer mixer;

    public SoundOutput(Mixer mixer, IEnumerable<Sound> sounds, Func<string, Score?> playlists)
    {
        (this.mixer, this.playlists) = (mixer, playlists);
        groups = sounds.ToDictionary(sound => sound.name, sound => new Group(sound));
        foreach (var group in groups.Values)
            foreach (var clip in group.sound.clips) clip.Prepare(canWait: true);
        world.afterFrame += Follow;
    }

    public void Play(string name, Vector3 position, SceneObject? follow, float volume)
    {
        if (!groups.TryGetValue(name, out var group)) return;
        int pause = Math.Abs(Time.frame - group.lastFrame);
        var sound = group.sound;
        if (pause < sound.apart) return;
        var clip = sound.clips[dice.Next(sound.clips.Count)];
        // a sound that comes late is worse than none
        if (clip.ready == null || mixer.FreeVoice() is not { } voice) return;
        group.lastFrame = Time.frame;
        group.step = sound.climbs && pause < SeriesPause ? group.step + 1 : 0;
        volume *= sound.gain * Loudness.FromDecibels(Roll() * sound.spread);
        float pitch = Layer.Semitones((sound.tuned ? home.Height(group.step) : 0) + Roll() * sound.spread);
        int life = voice.Start(clip, mixer[AudioBus.Sounds], Heard(position, volume), pitch);

        ref var oldest = ref group.playing[group.next];
        group.next = (group.next + 1) % group.playing.Length;
        if (oldest.voice != null && oldest.voice.life == oldest.life) oldest.voice.End();
        oldest = (voice, life);
        if (follow != null) followers.Add((voice, life, follow, volume));
    }

    public void Stop(string name)
    {
        if (!groups.TryGetValue(name, out var group)) return;
        foreach (var (voice, life) in group.playing)
            if (voice != null && voice.life == life) voice.End();
    }

    float Roll() => dice.NextSingle() * 2 - 1;

    public void StartPlaylist(string name, float second = 0)
    {
        var score = playlists(name);
        home = score?.home ?? Home.Usual;
        mixer.Play(score, second);
    }

    /// <summary>Moves the sounds that follow an object, for as long as it is there, and looks after the music.</summary>
    public void Follow()
    {
        mixer.Prepare();
        for (int i = followers.Count - 1; i >= 0; i--)
        {
            var (voice, life, target, volume) = followers[i];
            if (!voice.isBusy || voice.life != life) followers.RemoveAt(i);
            else if (target.alive) voice.Aim(Heard(target.position, volume));
        }
    }

    /// <summary>Volume on the left and on the right of a sound at a place.</summary>
    public static Vector2 Heard(Vector3 position, float volume)
    {
        if (Camera.main is not { } camera) return Balance(0, volume);
        var offset = position - camera.owner.position;
        float distance = offset.Length();
        float side = Vector3.Dot(offset, camera.owner.right) / MathF.Max(distance, 10);
        return Balance(side, volume * NearDistance / MathF.Max(distance, NearDistance));
    }

    /// <summary>The ear likes a sound that is never on one side alone.</summary>
    public static Vector2 Balance(float side, float volume)
    {
        var (right, left) = MathF.SinCos((Math.Clamp(side * 0.6f, -0.75f, 0.75f) + 1) * MathF.PI / 4);
        return new Vector2(left, right) * volume;
    }

    public void Dispose()
    {
        world.afterFrame -= Follow;
        Audio.output = null;
    }
}
