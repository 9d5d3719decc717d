// option: PICTURE
#ifdef VERTEX
uniform float fogged;

layout(location = 0) in vec3 position;
layout(location = 1) in vec2 corner;
layout(location = 2) in vec4 color;
layout(location = 3) in float added;

out vec4 tint;
out vec2 at;
out float veil, adds;

void main()
{
    gl_Position = viewProjection * vec4(position, 1.0);
    tint = vec4(toLinear(color.rgb), added > 0.0 ? color.a : clamp(color.a, 0.0, 1.0));
    veil = fogged * fogAt(position);
    at = corner;
    adds = added;
}
#endif

#ifdef FRAGMENT
#ifdef PICTURE
uniform sampler2D picture;
#endif

in vec4 tint;
in vec2 at;
in float veil, adds;
out vec4 result;

void main()
{
#ifdef PICTURE
    vec4 texel = texture(picture, at * vec2(0.5, -0.5) + 0.5);
    vec3 light = toLinear(texel.rgb / max(texel.a, 0.001)) * tint.rgb;
    float cover = texel.a * tint.a;
#else
    // soft all around; lights have a hot core
    float soft = max(1.0 - length(at), 0.0);
    soft *= soft;
    vec3 light = tint.rgb * (1.0 + adds * 9.0 * soft * soft);
    float cover = soft * tint.a;
#endif
    light = mix(light, fog.rgb * (1.0 - adds), veil);
    result = vec4(light * cover, cover * (1.0 - adds));
}
#endif
