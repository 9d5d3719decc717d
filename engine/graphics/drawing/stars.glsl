uniform float size; // of a small star, in pixels

#ifdef VERTEX
uniform samplerCube sky;

layout(location = 0) in vec4 star; // where, and how bright

out vec3 light;

void main()
{
    gl_Position = (viewProjection * vec4(eye.xyz + star.xyz * mat3(skyView) * 100.0, 1.0)).xyww;
    gl_PointSize = size * (1.0 + star.w * star.w * 1.5);
    vec3 behind = textureLod(sky, star.xyz, 0.0).rgb;
    float warmth = fract(star.w * 57.0);
    light = mix(vec3(0.7, 0.8, 1.0), vec3(1.0, 0.85, 0.7), warmth) * toLinear(skyTint.rgb);
    light *= star.w * clamp(1.2 - 1.6 * max(behind.r, max(behind.g, behind.b)), 0.0, 1.0);
}
#endif

#ifdef FRAGMENT
in vec3 light;
out vec4 result;

void main()
{
    float soft = max(1.0 - 2.0 * length(gl_PointCoord - 0.5), 0.0);
    result = vec4(light * soft * 1.5, 0.0);
}
#endif
