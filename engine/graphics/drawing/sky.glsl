// with the option HAZE, what far things take on: the colours of the sky without its shapes
#ifdef VERTEX
out vec3 way;

void main()
{
    vec2 at = screenCorner();
    way = mat3(skyView) * (viewForward.xyz + at.x * viewRight.xyz + at.y * viewUp.xyz);
    gl_Position = vec4(at, 1.0, 1.0);
}
#endif

#ifdef FRAGMENT
uniform samplerCube sky;

in vec3 way;
out vec4 result;

void main()
{
#ifdef HAZE
    result = vec4(mix(fog.rgb, toLinear(textureLod(sky, way, 4.4).rgb * skyTint.rgb), fogRange.z), 1.0);
#else
    // a brighter sun would outshine what flies before it, and a white one has no colour
    vec3 light = toLinear(textureLod(sky, way, 0.0).rgb * skyTint.rgb);
    result = vec4(light * 2.0 / max(2.0, max(light.r, max(light.g, light.b))), 1.0);
#endif
}
#endif
