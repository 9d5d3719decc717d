// options: LIT, SHADED by the sun's shadows, HAZY in the colour of the sky, PICTURE, and FLAT where no triangle has
// more than one look
#ifdef FLAT
#define LOOK flat
#else
#define LOOK
#endif

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 color;
layout(location = 3) in float glow;
layout(location = 4) in vec4 rowX;
layout(location = 5) in vec4 rowY;
layout(location = 6) in vec4 rowZ;
layout(location = 7) in vec4 tint;
layout(location = 8) in vec4 emission;
layout(location = 9) in vec2 offset;
layout(location = 10) in uvec2 lampList;

out vec3 place, ownPlace;
LOOK out vec3 facing, ownFacing;
LOOK out vec4 base;
LOOK out float shine;
flat out vec3 extra;
flat out vec2 shift;
flat out uvec2 lampsHere;

void main()
{
    vec4 p = vec4(position, 1.0);
    place = vec3(dot(rowX, p), dot(rowY, p), dot(rowZ, p));
    gl_Position = viewProjection * vec4(place, 1.0);

    // normals keep standing upright on stretched and mirrored meshes
    vec3 x = vec3(rowX.x, rowY.x, rowZ.x), y = vec3(rowX.y, rowY.y, rowZ.y), z = vec3(rowX.z, rowY.z, rowZ.z);
    vec3 yz = cross(y, z);
    facing = (normal.x * yz + normal.y * cross(z, x) + normal.z * cross(x, y)) * (dot(x, yz) < 0.0 ? -1.0 : 1.0);

    base = vec4(toLinear(color.rgb * tint.rgb), color.a * tint.a);
    extra = toLinear(emission.rgb);
    shine = glow;
    ownPlace = position;
    ownFacing = normal;
    shift = offset;
    lampsHere = lampList;
}
#endif

#ifdef FRAGMENT
uniform sampler2D picture;
uniform float pictureSize;
uniform sampler2DShadow shade;
uniform sampler2D haze; // over the whole picture
uniform float added, covers, fades; // additive, solid, lost in fog

in vec3 place, ownPlace;
LOOK in vec3 facing, ownFacing;
LOOK in vec4 base;
LOOK in float shine;
flat in vec3 extra;
flat in vec2 shift;
flat in uvec2 lampsHere;
out vec4 result;

vec3 around(vec3 n)
{
    return mix(sideLight.rgb, n.y > 0.0 ? skyLight.rgb : groundLight.rgb, abs(n.y));
}

// white paint in full sun stays just below what glows
vec3 dim(vec3 light)
{
    float peak = max(max(light.r, light.g), light.b), over = max(peak - 0.6, 0.0);
    return light * (min(peak, 0.6) + over / (1.0 + over * 2.5)) / max(peak, 0.001);
}

float sunAt(vec3 n)
{
    float faces = max(dot(n, sunWay.xyz), 0.0);
#ifdef SHADED
    if (faces == 0.0) return faces;
    vec3 at = (shadowView * vec4(place + n * 0.08, 1.0)).xyz;
    float edge = max(max(abs(at.x), abs(at.y)), at.z);
    if (edge >= 1.0) return faces;
    at = at * 0.5 + 0.5;
    const float step = 0.75 / 2048.0;
    float seen = texture(shade, at + vec3(step, step, 0.0)) + texture(shade, at + vec3(-step, step, 0.0))
        + texture(shade, at + vec3(step, -step, 0.0)) + texture(shade, at + vec3(-step, -step, 0.0));
    faces *= 1.0 - sunWay.w * (1.0 - seen * 0.25) * clamp(5.0 - edge * 5.0, 0.0, 1.0);
#endif
    return faces;
}

// from a list with a bit for each. Processors go through a loop once more than there is to do: so it ends at its end
vec3 lampLight(vec3 n)
{
    vec3 sum = vec3(0.0);
    uvec2 list = lampsHere;
    do
    {
        // the lowest bit as a number has its place as exponent
        bool isFirst = list.x != 0u;
        uint bits = isFirst ? list.x : list.y, others = bits & (bits - 1u);
        uint lamp = ((floatBitsToUint(float(bits & -bits)) >> 23) - (isFirst ? 127u : 95u)) & 63u;
        list = isFirst ? uvec2(others, list.y) : uvec2(0u, others);
        vec4 source = lamps[lamp * 2u];
        vec3 way = source.xyz - place;
        float near = inversesqrt(max(dot(way, way), 0.000001)), left = max(1.0 - source.w / near, 0.0) * min(float(bits), 1.0);
        sum += lamps[lamp * 2u + 1u].rgb * (left * left * (0.25 + 0.75 * max(dot(n, way) * near, 0.0)));
    }
    while ((list.x | list.y) != 0u);
    return sum;
}

vec4 pictureHere()
{
    vec3 side = abs(ownFacing);
    vec2 at = side.z >= side.x && side.z >= side.y ? ownPlace.xy : side.y >= side.x ? ownPlace.xz : ownPlace.zy;
    return texture(picture, at / pictureSize * vec2(1.0, -1.0) + 0.5 + shift);
}

void main()
{
    vec4 color = base;
#ifdef PICTURE
    vec4 texel = pictureHere();
    vec3 ink = toLinear(texel.rgb / max(texel.a, 0.001));
#ifdef LIT
    // plates and seams don't show on fire and lamps
    ink = mix(ink, vec3(1.0), min(shine * 2.0, 1.0));
#endif
    color *= vec4(ink, texel.a);
#endif
    vec3 light = vec3(1.0);
    float veil = fogAt(place);
#ifdef LIT
    vec3 n = normalize(facing), v = normalize(eye.xyz - place);
    if (!gl_FrontFacing) n = -n;
    float front = max(dot(n, v), 0.0), edge = 1.0 - front, glint = max(dot(n, normalize(v + sunWay.xyz)), 0.0);
    edge *= edge * edge;
    glint *= glint;
    glint *= glint;
    glint *= glint;
    glint *= glint * glint;
    // a little light from the eye gives shape to what lies in the shade
    light = around(n) + front * 0.5 * skyLight.rgb + sunLight.rgb * sunAt(n);
    light = dim(light) + lampLight(n);
    light += edge * skyLight.rgb + glint * 0.3 * sunLight.rgb;
    // what loses light takes on some of the air's colour instead
    float lost = dimRange.z * clamp((dot(place - eye.xyz, viewForward.xyz) - dimRange.x) * dimRange.y, 0.0, 1.0);
    light *= 1.0 - lost;
    veil = max(veil, lost * 0.4);
#endif
    vec3 sum = color.rgb * (light + shine) + extra;
#ifdef HAZY
    sum = mix(sum, texture(haze, gl_FragCoord.xy * vec2(viewRight.w, viewUp.w)).rgb, veil);
#else
    sum *= 1.0 - fades * veil;
#endif
    float cover = max(color.a, covers);
    result = vec4(sum * cover, cover * (1.0 - added));
}
#endif
