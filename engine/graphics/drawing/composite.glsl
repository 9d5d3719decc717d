#ifdef VERTEX
out vec2 at;

void main()
{
    at = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
    gl_Position = vec4(at * 2.0 - 1.0, 0.0, 1.0);
}
#endif

#ifdef FRAGMENT
uniform sampler2D scene, halo;
uniform float haloAmount;

in vec2 at;
out vec4 result;

// True to the colour up to a knee; above it light rolls off and burns out towards white.
vec3 film(vec3 c)
{
    const float knee = 0.6;
    float peak = max(max(c.r, c.g), max(c.b, 0.0001));
    if (peak <= knee) return c;
    float over = peak - knee, rolled = 1.0 - (1.0 - knee) * (1.0 - knee) / (over + 1.0 - knee);
    float burnt = max(peak - 1.0, 0.0);
    return mix(c * rolled / peak, vec3(rolled), burnt / (burnt + 3.0));
}

void main()
{
    vec3 light = texture(scene, at).rgb + texture(halo, at).rgb * haloAmount;
    vec2 off = at - 0.5;
    light *= 1.0 - dot(off, off) * 0.5;
    vec3 shown = sqrt(film(light));
    // A little grain hides the steps in dark gradients.
    float grain = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) - 0.5;
    result = vec4(shown + grain / 255.0, 1.0);
}
#endif
