layout(std140) uniform Frame
{
    mat4 viewProjection, shadowView;
    mat4 skyView; // from the world's directions to those of the sky's picture
    vec4 eye;
    vec4 viewRight, viewUp; // and the size of a pixel in a picture of size 1
    vec4 viewForward;
    vec4 sunWay; // and the strength of its shadows
    vec4 sunLight;
    vec4 skyLight, sideLight, groundLight;
    vec4 fog, skyTint;
    vec4 fogRange; // start, 1 / length, share of the sky behind
    vec4 dimRange; // start, 1 / length, share of light that is lost
    vec4 lamps[128]; // place and 1 / range, then colour
};

float fogAt(vec3 place)
{
    return clamp((distance(place, eye.xyz) - fogRange.x) * fogRange.y, 0.0, 1.0);
}

vec3 toLinear(vec3 color)
{
    return color * color;
}

#ifdef VERTEX
// one triangle covers the whole picture
vec2 screenCorner()
{
    return vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
}
#endif
