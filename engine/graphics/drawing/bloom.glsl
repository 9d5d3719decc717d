uniform vec2 texel;
uniform float threshold; // below 0: the light has already been picked
uniform float grow;

uniform sampler2D source;

in vec2 at;
out vec4 result;

vec3 pick(vec2 where)
{
    vec3 c = texture(source, where).rgb;
    if (threshold < 0.0) return c;
    float peak = max(c.r, max(c.g, c.b));
    float soft = clamp(peak - threshold * 0.8, 0.0, threshold * 0.4);
    float over = max(soft * soft / (0.8 * threshold + 0.0001), peak - threshold);
    // one tiny blinding spot must not flicker across the whole picture
    return c * (over / max(peak, 0.0001) / (1.0 + peak * 0.05));
}

void main()
{
    vec3 sum = pick(at + texel) + pick(at - texel) + pick(at + texel * vec2(1.0, -1.0)) + pick(at + texel * vec2(-1.0, 1.0));
    if (grow > 0.0)
    {
        sum *= 2.0;
        sum += pick(at + texel * vec2(2.0, 0.0)) + pick(at - texel * vec2(2.0, 0.0));
        sum += pick(at + texel * vec2(0.0, 2.0)) + pick(at - texel * vec2(0.0, 2.0));
        sum /= 3.0;
    }
    result = vec4(sum * 0.25, 1.0);
}
