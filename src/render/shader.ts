/*
 * Builds the GPU program that draws batched parts, each vertex carrying its own tint, cover, flags
 * and texture number, so that parts with different looks can share a batch.
 */
import { GlProgram, Shader, UniformGroup } from 'pixi.js'

/**
 * The first flag packs two switches: 1 snaps to whole pixels, 2 greys. A 3 passes the step at 1.5,
 * so vGrey is 1, and the 1 left over still snaps.
 */
const vertex = `
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec2 aFlagsAndTexture;
in vec4 aCover;

uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform vec4 uWorldColorAlpha;
uniform vec2 uResolution;

out vec2 vUV;
out vec4 vColor;
out vec4 vCover;
out float vTexture;
out float vGrey;

void main(void) {
  vec2 place = (uProjectionMatrix * uWorldTransformMatrix * vec3(aPosition, 1.0)).xy;
  vGrey = step(1.5, aFlagsAndTexture.x);
  if (aFlagsAndTexture.x - 2.0 * vGrey > 0.5) {
    // a little more than half: corners in the middle between two pixels must all go the same way
    place = floor((place * 0.5 + 0.5) * uResolution + 0.51) / uResolution * 2.0 - 1.0;
  }
  gl_Position = vec4(place, 0.0, 1.0);
  vUV = aUV;
  vColor = vec4(aColor.rgb, aColor.a * uWorldColorAlpha.a);
  vCover = aCover;
  vTexture = aFlagsAndTexture.y;
}
`

/**
 * GLSL ES does not let a varying index a sampler array, hence one branch per texture; comparing
 * with i.5 tolerates interpolation error. The cover is multiplied by the texel's alpha, so it
 * tints only where the picture has substance.
 */
const fragment = (maxTextures: number) => `
in vec2 vUV;
in vec4 vColor;
in vec4 vCover;
in float vTexture;
in float vGrey;

uniform sampler2D uTextures[${maxTextures}];
out vec4 finalColor;

void main(void) {
  vec4 color;
  ${Array.from({ length: maxTextures }, (_, i) => `if (vTexture < ${i}.5) color = texture(uTextures[${i}], vUV);`).join('\n  else ')}
  vec3 light = color.rgb * vColor.rgb;
  light = mix(light, vec3(dot(light, vec3(0.299, 0.587, 0.114))), vGrey);
  light = mix(light, vCover.rgb * color.a, vCover.a);
  finalColor = vec4(light, color.a) * vColor.a;
}
`

/** Pictures with a tint, an opacity, greyed or covered by a colour. */
export class PartShader extends Shader {
  readonly maxTextures: number

  constructor(maxTextures: number) {
    // Sampler i reads texture unit i, which never changes, so the group can be static.
    const samplers = Int32Array.from({ length: maxTextures }, (_, i) => i)
    super({
      glProgram: new GlProgram({ name: 'part', vertex, fragment: fragment(maxTextures) }),
      resources: {
        batchSamplers: new UniformGroup(
          { uTextures: { value: samplers, type: 'i32', size: maxTextures } },
          { isStatic: true },
        ),
      },
    })
    this.maxTextures = maxTextures
  }
}
