import { getBatchSamplersUniformGroup, GlProgram, Matrix, Shader, UniformGroup } from 'pixi.js';

/** Marks of a corner, beside the number of its picture. That of grey counts up to five times. */
export const SHARP = 1;
export const GREY = 2;

const VERTEX = `
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec2 aTextureIdAndRound;

out vec2 vUV;
out vec4 vColor;
out float vPicture;
out float vGrey;
out vec2 vMask;

uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform vec4 uWorldColorAlpha;
uniform vec2 uResolution;
uniform mat3 uMaskMatrix;

void main(void) {
  vec3 place = uProjectionMatrix * uWorldTransformMatrix * vec3(aPosition, 1.0);
  float marks = aTextureIdAndRound.x;
  if (mod(marks, 2.0) > 0.5) {
    place.xy = floor((place.xy * 0.5 + 0.5) * uResolution + 0.5) / uResolution * 2.0 - 1.0;
  }
  gl_Position = vec4(place.xy, 0.0, 1.0);
  vUV = aUV;
  vColor = vec4(aColor.rgb * aColor.a, aColor.a) * uWorldColorAlpha;
  vPicture = aTextureIdAndRound.y;
  vGrey = floor(marks / 2.0);
  vMask = (uMaskMatrix * vec3(aPosition, 1.0)).xy;
}`;

const choosePicture = (count: number): string =>
  Array.from(
    { length: count },
    (_, i) => `${i < count - 1 ? `if (vPicture < ${i}.5)` : ''} colour = texture(uTextures[${i}], vUV);`,
  ).join('\n  else ');

const fragment = (pictures: number): string => `
in vec2 vUV;
in vec4 vColor;
in float vPicture;
in float vGrey;
in vec2 vMask;

out vec4 finalColor;

uniform sampler2D uTextures[${pictures}];
uniform sampler2D uMask;
uniform vec4 uMaskFrame;
uniform vec4 uMaskEnds;
uniform vec4 uMaskCuts;
uniform vec4 uFade[2];

// Corners of a stretched mask keep their size: x and y each run through three parts.
vec2 unstretch(vec2 at) {
  vec2 first = at / uMaskEnds.xy * uMaskCuts.xy;
  vec2 last = 1.0 - (1.0 - at) / (1.0 - uMaskEnds.zw) * (1.0 - uMaskCuts.zw);
  vec2 middle = mix(uMaskCuts.xy, uMaskCuts.zw, (at - uMaskEnds.xy) / (uMaskEnds.zw - uMaskEnds.xy));
  return mix(mix(middle, first, step(at, uMaskEnds.xy)), last, step(uMaskEnds.zw, at));
}

void main(void) {
  vec4 colour;
  ${choosePicture(pictures)}
  colour *= vColor;
  if (vGrey > 4.5) {
    // Lighter all over, but for the outlines.
    float tone = dot(colour.rgb, vec3(0.3, 0.59, 0.11)) / max(colour.a, 0.001);
    colour.rgb = mix(colour.rgb, vec3(colour.a), 0.5 * smoothstep(0.08, 0.3, tone));
  } else if (vGrey > 2.5) {
    // Shades of red. Mixed with plain red, green would look like mud.
    float tone = dot(colour.rgb, vec3(0.3, 0.59, 0.11));
    colour.rgb = mix(colour.rgb, min(vec3(1.7, 0.5, 0.4) * tone + vec3(0.2, 0.0, 0.0) * colour.a, colour.a), vGrey > 3.5 ? 0.38 : 0.2);
  } else if (vGrey > 0.5) {
    float grey = dot(colour.rgb, vec3(0.3, 0.59, 0.11));
    if (vGrey > 1.5) {
      // The root lifts what is dark, such as black hair, far more than what is bright. Outlines and deep shadows stay
      // dark, or a figure of stone would look like a ghost. All else keeps most of its colours, or it would look dead.
      float tone = grey / max(colour.a, 0.001);
      grey = mix(0.22, 0.28 + 0.59 * sqrt(tone), smoothstep(0.05, 0.27, tone)) * colour.a;
      colour.rgb = mix(vec3(grey), colour.rgb, mix(0.5, 0.85, smoothstep(0.1, 0.4, tone)));
    } else {
      colour.rgb = vec3(grey);
    }
  }
  if (uMaskFrame.z > 0.0) {
    vec2 inside = step(vec2(0.0), vMask) * step(vMask, vec2(1.0));
    vec2 at = uMaskFrame.xy + unstretch(clamp(vMask, 0.0, 1.0)) * uMaskFrame.zw;
    colour *= texture(uMask, at).a * inside.x * inside.y;
  }
  // Pieces fade one by one: were they half there for long, one would see those below them.
  vec4 edges = vec4(uFade[0].xz, uFade[1].xz);
  vec4 strength = vec4(uFade[0].yw, uFade[1].yw);
  vec4 missing = 1.0 - clamp((edges - gl_FragCoord.yyxx) * strength, 0.0, 1.0);
  vec4 within = 1.0 - missing * missing;
  finalColor = colour * within.x * within.y * within.z * within.w;
}`;

/** All edges lie beyond the display. */
export const NO_FADE = new Float32Array([1e5, 1, -2, -1, -2, -1, 1e5, 1]);

/** Draws pieces, in grey where they are marked so, and under at most one picture as mask. */
export class PieceShader extends Shader {
  /**
   * The mask in force: where it lies, and which part of its picture counts; no width means no mask. The
   * middle part that is stretched lies between the ends on the mask, and between the cuts in its picture.
   */
  readonly mask: UniformGroup<{
    uMask: { value: number; type: 'i32' };
    uMaskMatrix: { value: Matrix; type: 'mat3x3<f32>' };
    uMaskFrame: { value: Float32Array; type: 'vec4<f32>' };
    uMaskEnds: { value: Float32Array; type: 'vec4<f32>' };
    uMaskCuts: { value: Float32Array; type: 'vec4<f32>' };
    /**
     * The upper edge at which all fades out, and the strength that a pixel below it adds; then the lower, the
     * left and the right edge.
     */
    uFade: { value: Float32Array; type: 'vec4<f32>'; size: 2 };
  }>;

  /** The mask's picture takes the place after those of the batch. */
  constructor(readonly pictures: number) {
    const mask = new UniformGroup({
      uMask: { value: pictures, type: 'i32' as const },
      uMaskMatrix: { value: new Matrix(), type: 'mat3x3<f32>' as const },
      uMaskFrame: { value: new Float32Array(4), type: 'vec4<f32>' as const },
      uMaskEnds: { value: new Float32Array(4), type: 'vec4<f32>' as const },
      uMaskCuts: { value: new Float32Array(4), type: 'vec4<f32>' as const },
      uFade: { value: NO_FADE, type: 'vec4<f32>' as const, size: 2 as const },
    });
    super({
      glProgram: new GlProgram({
        name: 'pieces',
        vertex: VERTEX,
        fragment: fragment(pictures),
        // Half precision is too coarse for places in large pictures.
        preferredFragmentPrecision: 'highp',
      }),
      resources: { batchSamplers: getBatchSamplersUniformGroup(pictures), mask },
    });
    this.mask = mask;
  }
}

let shared: PieceShader | undefined;

/** The library minds no more places for pictures when a lost card comes back. */
const MOST_UNITS = 16;

/** The one shader, made for the number of pictures that the card takes at once. */
export function pieceShader(units: number): PieceShader {
  return (shared ??= new PieceShader(Math.min(units, MOST_UNITS) - 1));
}
