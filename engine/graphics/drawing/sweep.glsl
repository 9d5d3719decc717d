uniform sampler2D before, scene;
uniform vec4 front; // its colour, and how far it has come
uniform vec2 reach; // of its torn lines, and of the drawing behind it
uniform int isSoft;

in vec2 at;
out vec4 result;

const float rows = 120.0, slant = 0.16;

float random(float x)
{
    return fract(sin(x * 12.9898) * 43758.5453);
}

float lightAt(vec2 place)
{
    return sqrt(min(dot(texture(scene, place).rgb, vec3(0.3, 0.5, 0.2)), 1.0));
}

void main()
{
    if (isSoft == 1)
    {
        float seen = 1.0 - smoothstep(0.2, 1.0, front.w);
        result = vec4(texture(before, at).rgb * seen, seen);
        return;
    }
    float row = floor(at.y * rows), torn = random(row) * reach.x;
    float x = at.x + (at.y - 0.5) * slant;
    // where the front stands in this row: beyond both borders at its start and end
    float stands = mix(1.1 + slant + reach.x, -0.1 - slant - reach.y, front.w) - torn;
    float past = x - stands;

    if (past < 0.0)
    {
        // the last colours that it has reached are drawn out into lines
        float pulled = max(past + 0.02 + torn, 0.0);
        vec3 old = texture(before, vec2(at.x - pulled * step(-torn - 0.02, past), at.y)).rgb;
        float glow = exp(past * 60.0);
        result = vec4(old + front.rgb * glow, 1.0);
        return;
    }
    float real = clamp(past / max(reach.y, 0.001), 0.0, 1.0);
    if (real == 1.0)
    {
        result = vec4(0.0);
        return;
    }
    vec2 texel = 1.0 / vec2(textureSize(scene, 0));
    float edge = abs(lightAt(at + vec2(texel.x, 0.0)) - lightAt(at - vec2(texel.x, 0.0)))
        + abs(lightAt(at + vec2(0.0, texel.y)) - lightAt(at - vec2(0.0, texel.y)));
    float drawn = 1.0 - real * real, line = min(edge * 5.0, 1.2) * drawn + exp(-past * 90.0);
    result = vec4(front.rgb * line, drawn);
}
