uniform sampler2D scene, halo;
uniform float haloAmount;

in vec2 at;
out vec4 result;

const float knee = 0.6;

vec3 roll(vec3 c)
{
    return mix(c, 1.0 - (1.0 - knee) * (1.0 - knee) / (max(c, knee) + 1.0 - 2.0 * knee), step(knee, c));
}

// true to the colour up to a knee; above it each channel fills up on its own: fire burns out through yellow, not pink
vec3 film(vec3 c)
{
    float peak = max(max(c.r, c.g), max(c.b, 0.0001)), burnt = max(peak - 1.0, 0.0);
    return mix(c * roll(vec3(peak)).r / peak, roll(c), burnt / (burnt + 2.0));
}

void main()
{
    vec3 light = texture(scene, at).rgb + texture(halo, at).rgb * haloAmount;
    vec2 off = at - 0.5;
    light *= 1.0 - dot(off, off) * 0.5;
    vec3 shown = sqrt(film(light));
    // a little grain hides the steps in dark gradients
    float grain = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) - 0.5;
    result = vec4(shown + grain / 255.0, 1.0);
}
