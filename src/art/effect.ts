/*
 * Builds one doll out of lights: a fixed set of joints and limbs plus six sparks, many shapes to
 * fill them, and the movements that fade them in. The helpers run once on load and write the
 * sparks' steps as text, which `keysOf` in doll.ts later splits into keys. `halo` hangs on the
 * joint of `ring` and `light` on that of `core`, so each pair moves together, while fades address
 * limbs one by one. A movement that names an unknown joint or limb compiles, but `place` throws
 * when `bodyOf` first builds the doll.
 */
import type { Doll, Limb, Move, Steps } from './doll.ts'

/**
 * Six is also the most that the tables below can carry. `EMBERS` needs one entry for each spark,
 * or `undefined` gets into the steps and parses as NaN. `embers` builds its times by putting
 * digits together: spark 0 rises from .05 to .45 and spark 5 from .55 to .95, but a seventh would
 * get .65 and then .105, so its keys would run backwards in time.
 */
const SPARKS = 6
/** How far to the side each of them leaves a flame. */
const EMBERS = [-8, 22, -26, 10, -16, 28]
/**
 * The indices 0 to 5, in the order in which `sparks` makes its entries. That order counts where
 * joints and limbs are listed, because `bodyOf` takes bone and slot numbers from it: `spark0`
 * becomes bone 6, after the six named joints, and slot 7, after the seven named limbs. Movements
 * look sparks up by name, so order doesn't matter there.
 */
const numbers = Array.from({ length: SPARKS }, (_, i) => i)

/** One entry for each spark. */
function sparks<T>(make: (turn: number, i: number) => T): Record<string, T> {
  // The sparks stand 60 degrees apart, and the 0.3 turns the whole circle by 18 degrees, so that
  // they lie at 18, 78, 138, 198, 258 and 318 and none sits exactly on an axis. Joint and limb of
  // a spark share the key `spark0` to `spark5`, so one record fits `shift` and `stretch`, which go
  // by joint, as well as `fade`, which goes by limb.
  return Object.fromEntries(numbers.map(i => [`spark${i}`, make(((i + 0.3) / SPARKS) * Math.PI * 2, i)]))
}

/**
 * A point on a circle, or on an ellipse if `y` is given, as the "x,y" of a step. Spark 0 at 18
 * degrees with a radius of 64 gives "61,20". There must be no space in it, because `keysOf` splits
 * steps at spaces. Positive y is up here, the other way round than in the shapes, since `bodyOf`
 * flips the drawing's y for bones.
 */
const at = (turn: number, x: number, y = x) => `${Math.round(Math.cos(turn) * x)},${Math.round(Math.sin(turn) * y)}`
/** Sparks leave the middle in all directions and are so far away after a share of the time. */
const fly = (far: number, until: number): Record<string, Steps> =>
  sparks((turn, i) => `0:0,0 ${until}:${at(turn, far * (i % 2 ? 1 : 0.72))}`)
/**
 * Sparks start on a flat ellipse around their joint and climb while they spread a little to the
 * sides. Those with odd numbers go the full height and the others 0.7 of it, so that they don't
 * rise as one row: with `high` at 150, spark 0 goes from "48,2" to "57,105", while spark 1 ends at
 * 150. The movements that use it fade the sparks to 0 at both ends, which hides the jump back if
 * they are repeated.
 */
const up = (high: number): Record<string, Steps> =>
  sparks((turn, i) => `0:${at(turn, 50, 8)} 1:${Math.round(Math.cos(turn) * 60)},${high * (i % 2 ? 1 : 0.7)}`)
/**
 * Gives each spark the same steps. The number of values has to suit the place where the record is
 * spread: two for `stretch`, as in "0:1,1 1:.3,.3", but a single opacity for `fade`, because
 * `animate` puts the three colour values before it.
 */
const same = (steps: Steps) => sparks(() => steps)
/** Out of a flame, one after the other. */
const embers = {
  shift: sparks((_, i) => `0:${EMBERS[i]},20 .${i}5:${EMBERS[i]},20 .${i + 4}5:${EMBERS[i]},90`),
  fade: sparks((_, i) => `0:0 .${i}5:0 .${i + 1}5:1 .${i + 4}5:0`),
}
/**
 * Sparks 0, 2 and 4 circle the middle 120 degrees apart, on an ellipse 44 wide and 12 high to each
 * side; the odd ones stay in the middle, and the `orbit` movement hides them. Nine steps of 45
 * degrees make a full turn: spark 0 is at "42,4" at time 0, at "-14,11" after a quarter, and at
 * "42,4" again at 1. Without the ninth step the round would stop an eighth short and jump when it
 * starts again.
 */
const orbit = sparks((turn, i) =>
  i % 2
    ? '0:0,0'
    : [0, 1, 2, 3, 4, 5, 6, 7, 8].map(step => `${step / 8}:${at(turn + (step * Math.PI) / 4, 44, 12)}`).join(' '),
)

/** Along the edges of a square, from one of its corners on. */
const corners = ['-64,-64', '64,-64', '64,64', '-64,64'] as const
/**
 * Five steps for four corners: the remainder wraps the index, so the last step returns to the
 * first corner and the round closes. `around(0)` starts at "-64,-64", reaches "64,64" at half the
 * time and is back at 1. `rim` gives spark 3 `around(2)`, which keeps it at the corner opposite to
 * spark 0. The distance of 64 falls within the border of the `frame` shape, which lies between 61
 * and 66 from the middle.
 */
const around = (first: number) => [0, 1, 2, 3, 4].map(k => `${k / 4}:${corners[(first + k) % 4]}`).join(' ')

/**
 * The cut-out that all six sparks share, with its middle at 100,100, exactly on their joints.
 * `attach` therefore places the picture at 0,0 from the bone (84 + 16 - 100), and stretching makes
 * a spark shrink on the spot instead of sliding away. A shape meant for sparks has to fit between
 * 84 and 116 both ways, as `star` does with 86 to 114 and the halo of `dot` with 85 to 115.
 */
const spark: Limb['box'] = [84, 84, 32, 32]

/** Lights around a point. All of it is hidden until a movement shows it; most of it is white and takes a tint. */
export const effect: Doll = {
  name: 'effect',
  origin: [100, 100],
  joints: {
    root: [100, 100, ''],
    floor: [100, 180, 'root'],
    pillar: [100, 180, 'root'],
    rays: [100, 100, 'root'],
    ring: [100, 100, 'root'],
    core: [100, 100, 'root'],
    ...sparks(() => [100, 100, 'root'] as const),
  },
  limbs: {
    floor: { joint: 'floor', box: [0, 152, 200, 56], additive: true, hidden: true },
    pillar: { joint: 'pillar', box: [50, -60, 100, 250], additive: true, hidden: true },
    rays: { joint: 'rays', box: [0, 0, 200, 200], additive: true, hidden: true },
    ring: { joint: 'ring', box: [20, 20, 160, 160], additive: true, hidden: true },
    halo: { joint: 'ring', box: [20, 20, 160, 160], additive: true, hidden: true },
    core: { joint: 'core', box: [30, 30, 140, 140], hidden: true },
    light: { joint: 'core', box: [30, 30, 140, 140], additive: true, hidden: true },
    ...sparks((_, i) => ({ joint: `spark${i}`, box: spark, additive: true, hidden: true })),
  },
  shapes: {
    floor: [
      ['halo', '100 180 98 26'],
      ['shine', 'M10 180a90 22 0 1 0 180 0a90 22 0 1 0 -180 0ZM18 180a82 17 0 1 1 164 0a82 17 0 1 1 -164 0Z'],
    ],
    pillar: [
      ['halo', '100 70 46 126'],
      ['halo', '100 80 20 120'],
    ],
    rays: [
      ['halo', '100 100 70 70'],
      [
        'ray',
        'M100 100L92 6L108 6ZM100 100L170 40L180 54ZM100 100L190 112L184 130ZM100 100L140 186L124 194ZM100 100L62 188L48 178ZM100 100L8 124L10 106ZM100 100L22 46L34 34Z',
      ],
    ],
    ring: [['shine', 'M26 100a74 74 0 1 0 148 0a74 74 0 1 0 -148 0ZM34 100a66 66 0 1 1 132 0a66 66 0 1 1 -132 0Z']],
    halo: [['halo', '100 100 78 78']],
    star: [['shine', 'M100 86L103 97L114 100L103 103L100 114L97 103L86 100L97 97Z']],
    dot: [
      ['halo', '100 100 15 15'],
      ['shine', 'M95 100a5 5 0 1 0 10 0a5 5 0 1 0 -10 0Z'],
    ],
    petal: [['shine', 'M88 104Q90 88 112 88Q114 106 96 112Q88 112 88 104Z']],
    cross: [['shine', 'M97 88H103V97H112V103H103V112H97V103H88V97H97Z']],
    shard: [['shine', 'M88 108L98 92L114 86L104 104Z']],

    flash: [
      ['halo', '100 100 66 66'],
      ['shine', 'M100 36L108 86L160 76L116 102L148 146L104 116L84 164L88 112L36 118L82 94L50 52L92 82Z'],
    ],
    slash: [['shine', 'M38 58Q112 66 164 148Q96 110 38 58ZM60 44Q128 56 158 112Q114 72 60 44Z']],
    claws: [
      [
        'shine',
        'M48 44Q96 80 108 154Q72 104 48 44ZM78 36Q126 74 136 144Q102 92 78 36ZM108 36Q150 70 160 128Q130 84 108 36Z',
      ],
    ],
    bolt: [['shine', 'M112 32L70 100H96L80 168L138 84H108L128 32Z']],
    orb: [
      ['halo', '100 100 68 68'],
      ['halo', '100 100 40 40'],
      ['shine', 'M80 100a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z'],
    ],
    bubble: [
      ['sheen', 'M34 100a66 66 0 1 0 132 0a66 66 0 1 0 -132 0Z'],
      [
        'shine',
        'M34 100a66 66 0 1 0 132 0a66 66 0 1 0 -132 0ZM38 100a62 62 0 1 1 124 0a62 62 0 1 1 -124 0ZM60 62Q76 46 98 46Q72 58 64 76Z',
      ],
    ],
    fire: [
      ['halo', '100 104 60 62'],
      [
        'red',
        'M104 36Q106 60 126 72Q146 96 132 130Q120 156 98 154Q66 150 62 118Q62 92 82 78Q84 92 94 92Q88 58 104 36Z',
      ],
      ['gold', 'M102 84Q106 100 118 108Q124 138 100 144Q78 138 82 114Q88 120 94 116Q92 100 102 84Z'],
    ],
    arrow: [
      ['wood', 'M38 97.4H140V102.6H38Z'],
      ['steel', 'M136 90L168 100L136 110Q142 100 136 90Z'],
      ['red', 'M34 88L56 88L64 100L56 112L34 112L44 100Z'],
    ],
    sign: [
      ['gold', 'M34 100a66 66 0 1 0 132 0a66 66 0 1 0 -132 0Z'],
      ['white', 'M44 100a56 56 0 1 0 112 0a56 56 0 1 0 -112 0Z'],
      ['ink', 'M100 44A56 56 0 0 1 100 156A28 28 0 0 1 100 100A28 28 0 0 0 100 44Z'],
      ['mark', 'M92 72a8 8 0 1 0 16 0a8 8 0 1 0 -16 0Z'],
      ['shine', 'M92 128a8 8 0 1 0 16 0a8 8 0 1 0 -16 0Z'],
    ],
    frame: [
      [
        'shine',
        'M46 34H154Q166 34 166 46V154Q166 166 154 166H46Q34 166 34 154V46Q34 34 46 34ZM48 39Q39 39 39 48V152Q39 161 48 161H152Q161 161 161 152V48Q161 39 152 39Z',
      ],
    ],
    sun: [
      [
        'gold',
        'M100 34L110 60L132 42L130 70L160 66L142 90L168 100L142 110L160 134L130 130L132 158L110 140L100 166L90 140L68 158L70 130L40 134L58 110L32 100L58 90L40 66L70 70L68 42L90 60Z',
      ],
      ['red', 'M70 100a30 30 0 1 0 60 0a30 30 0 1 0 -60 0Z'],
    ],
    cloud: [['white', 'M58 132Q34 130 38 108Q44 92 60 94Q62 66 92 66Q118 64 124 88Q152 82 160 106Q162 130 138 132Z']],
    talk: [['white', 'M36 66Q36 56 46 56H154Q164 56 164 66V120Q164 130 154 130H112L100 146L88 130H46Q36 130 36 120Z']],
    hand: [
      ['trim', 'M112 112L146 128L132 162L98 142Z'],
      [
        'skin',
        'M60 50Q68 44 74 52L94 86Q100 74 108 80Q116 74 122 84Q132 80 136 92Q144 110 132 128L100 132Q82 118 76 104Q76 96 84 98Z',
      ],
    ],
    lotus: [
      ['white', 'M34 104Q76 100 98 138Q52 148 34 104ZM166 104Q124 100 102 138Q148 148 166 104Z'],
      ['white', 'M58 74Q98 88 100 140Q58 124 58 74ZM142 74Q102 88 100 140Q142 124 142 74Z'],
      ['white', 'M100 50Q126 90 100 142Q74 90 100 50Z'],
      [
        'blush',
        'M100 50Q112 68 110 86Q100 78 90 86Q88 68 100 50ZM58 74Q72 78 82 92Q70 92 64 100Q58 88 58 74ZM142 74Q128 78 118 92Q130 92 136 100Q142 88 142 74Z',
      ],
    ],
    skull: [
      [
        'shine',
        'M56 92Q56 48 100 48Q144 48 144 92Q144 112 128 118V140H72V118Q56 112 56 92ZM72 96a10 12 0 1 0 20 0a10 12 0 1 0 -20 0ZM108 96a10 12 0 1 0 20 0a10 12 0 1 0 -20 0Z',
      ],
    ],
  },
  moves: {
    hit: {
      seconds: 0.42,
      hit: 0.2,
      stretch: { core: '0:.4,.4 .25:1.1,1.1 1:1.25,1.25', ring: '0:.2,.2 1:1.1,1.1', ...same('0:1,1 1:.3,.3') },
      shift: fly(90, 1),
      fade: {
        light: '0:1 .4:1 .8:0',
        core: '0:1 .4:1 .8:0',
        ring: '0:.8 .8:0',
        halo: '0:.9 .7:0',
        ...same('0:1 .5:1 1:0'),
      },
    },
    strike: {
      seconds: 0.7,
      hit: 0.3,
      stretch: {
        core: '0:1,2.4 .3:1,2.4 .5:1.1,2.5',
        floor: '0:.1,.1 .28:.1,.1 .6:1.1,1.1 1:1.3,1.3',
        ...same('0:1,1 .3:1,1 1:.4,.4'),
      },
      shift: {
        core: '0:0,60',
        ring: '0:0,-60',
        ...sparks(
          turn =>
            `0:0,-60 .3:0,-60 1:${Math.round(Math.cos(turn) * 90)},${Math.round(Math.abs(Math.sin(turn)) * 80) - 60}`,
        ),
      },
      fade: {
        floor: '0:0 .26:0 .3:1 1:0',
        halo: '0:0 .24:0 .3:1 .8:0',
        light: '0:0 .22:0 .28:1 .36:.3 .42:1 .7:0',
        core: '0:0 .22:0 .28:1 .36:.3 .42:1 .7:0',
        ...same('0:0 .28:0 .3:1 .7:1 1:0'),
      },
    },
    hover: {
      seconds: 1.6,
      hit: 0.5,
      stretch: {
        core: '0:1,1 .5:1.04,1.04 1:1,1',
        ...sparks((_, i) => (i % 2 ? '0:.2,.2 .5:1,1 1:.2,.2' : '0:1,1 .5:.2,.2 1:1,1')),
      },
      shift: sparks(turn => `0:${at(turn, 64)}`),
      fade: { light: '0:.7 .5:1 1:.7', core: '0:1', ...same('0:.9') },
    },
    fly: {
      seconds: 0.4,
      hit: 0.5,
      stretch: { core: '0:1,1 .5:1.08,.94 1:1,1', ...same('0:.8,.8 1:.2,.2') },
      shift: sparks((_, i) => `0:${-30 - 9 * i},${(i % 3) * 12 - 12} 1:${-80 - 12 * i},${(i % 3) * 18 - 18}`),
      fade: { light: '0:1', core: '0:1', halo: '0:.7', ...same('0:.8 1:0') },
    },
    glow: {
      seconds: 1.8,
      hit: 0.5,
      turn: { rays: '0:0 1:51.4' },
      stretch: {
        ring: '0:.94,.94 .5:1.04,1.04 1:.94,.94',
        core: '0:1,1 .5:1.06,1.06 1:1,1',
        ...sparks((_, i) => (i % 2 ? '0:.2,.2 .5:1,1 1:.2,.2' : '0:1,1 .5:.2,.2 1:1,1')),
      },
      shift: sparks(turn => `0:${at(turn, 66)}`),
      fade: { rays: '0:.5 .5:.8 1:.5', halo: '0:.5 .5:.8 1:.5', light: '0:1', core: '0:1', ...same('0:.9') },
    },
    appear: {
      seconds: 0.6,
      hit: 0.5,
      stretch: {
        core: '0:.2,.2 .6:1.2,1.2 1:1,1',
        rays: '0:.2,.2 1:1,1',
        ...sparks((_, i) => (i % 2 ? '0:.2,.2' : '0:.2,.2 1:1,1')),
      },
      shift: sparks(turn => `0:0,0 .7:${at(turn, 74)} 1:${at(turn, 66)}`),
      fade: { rays: '0:0 1:.5', halo: '0:0 .5:1 1:.5', light: '0:0 .3:1', core: '0:0 .3:1', ...same('0:0 .3:.9') },
    },
    shine: {
      seconds: 0.9,
      hit: 0.4,
      turn: { rays: '0:-30 1:40' },
      stretch: {
        rays: '0:.2,.2 .4:1.2,1.2 1:1.4,1.4',
        core: '0:.3,.3 .3:1.15,1.15 .45:1,1',
        ring: '0:.2,.2 .8:1.3,1.3',
        ...same('0:1,1 1:.4,.4'),
      },
      shift: fly(110, 1),
      fade: {
        rays: '0:0 .3:1 1:0',
        ring: '0:1 .8:0',
        halo: '0:0 .3:1 1:0',
        light: '0:0 .2:1 .7:1 1:0',
        core: '0:0 .2:1 .7:1 1:0',
        ...same('0:0 .2:1 .6:1 1:0'),
      },
    },
    rise: {
      seconds: 1,
      hit: 0.4,
      stretch: { floor: '0:.3,.3 .5:1,1 1:1.15,1.15', pillar: '0:.3,1 .3:1,1 1:.5,1.1', core: '0:.5,.5 .4:1,1 1:1,1' },
      shift: { core: '0:0,-40 1:0,50', ...up(150) },
      fade: {
        floor: '0:0 .2:1 .7:.8 1:0',
        pillar: '0:0 .3:.9 .6:.7 1:0',
        light: '0:0 .3:1 .7:1 1:0',
        core: '0:0 .3:1 .7:1 1:0',
        ...same('0:0 .2:1 .7:1 1:0'),
      },
    },
    beam: {
      seconds: 1.6,
      hit: 0.5,
      stretch: { floor: '0:1,1 .5:1.08,1.08 1:1,1', pillar: '0:1,1 .5:.86,1 1:1,1' },
      shift: up(150),
      fade: { floor: '0:.9', pillar: '0:.8 .5:1 1:.8', light: '0:1', core: '0:1', ...same('0:0 .3:1 .7:1 1:0') },
    },
    quake: {
      seconds: 0.8,
      hit: 0.25,
      stretch: {
        floor: '0:.2,.2 .5:1.6,1.4 1:1.8,1.5',
        core: '0:.6,.2 .25:1.1,1.1 1:1.1,.9',
        ...same('0:1.4,1.4 1:.8,.8'),
      },
      shift: {
        core: '0:0,-70 .25:0,-30 1:0,-50',
        ...sparks(
          turn =>
            `0:0,-70 .4:${Math.round(Math.cos(turn) * 80)},${20 + Math.round(Math.abs(Math.sin(turn)) * 60)} 1:${Math.round(Math.cos(turn) * 130)},-76`,
        ),
      },
      fade: { floor: '0:1 .5:.9 1:0', light: '0:1 .5:.8 1:0', core: '0:1 .5:1 1:0', ...same('0:1 .7:1 1:0') },
    },
    fall: {
      seconds: 0.9,
      hit: 0.5,
      turn: { core: '0:-60' },
      stretch: {
        floor: '0:.1,.1 .48:.1,.1 .7:1.2,1.2 1:1.4,1.3',
        ring: '0:.1,.1 .48:.1,.1 .8:1.2,.8',
        core: '0:.9,.9',
      },
      shift: {
        core: '0:-130,260 .48:0,-40 1:0,-40',
        ring: '0:0,-50',
        ...sparks(
          turn =>
            `0:0,-50 .48:0,-50 1:${Math.round(Math.cos(turn) * 100)},${Math.round(Math.abs(Math.sin(turn)) * 90) - 50}`,
        ),
      },
      fade: {
        floor: '0:0 .46:0 .5:1 1:0',
        ring: '0:0 .46:0 .5:.9 .9:0',
        light: '0:1 .5:1 .62:0',
        core: '0:1 .5:1 .62:0',
        ...same('0:0 .46:0 .5:1 .8:1 1:0'),
      },
    },
    spin: {
      seconds: 1.2,
      hit: 0.5,
      turn: { core: '0:0 1:360', rays: '0:0 1:-103' },
      stretch: { core: '0:.2,.2 .3:1.1,1.1 .8:1,1 1:1.3,1.3', ring: '0:.4,.4 .5:1.3,1.3 1:1.5,1.5' },
      shift: orbit,
      fade: {
        rays: '0:0 .3:.8 .8:.8 1:0',
        ring: '0:0 .3:1 1:0',
        halo: '0:0 .3:1 .8:1 1:0',
        light: '0:0 .2:1 .8:1 1:0',
        core: '0:0 .2:1 .8:1 1:0',
        ...same('0:0 .2:1 .8:1 1:0'),
      },
    },
    flicker: {
      seconds: 0.7,
      hit: 0.5,
      stretch: { core: '0:1,1 .25:.94,1.1 .5:1.04,.96 .75:.96,1.08 1:1,1', ...same('0:.5,.5') },
      shift: embers.shift,
      fade: { light: '0:1', core: '0:.95', halo: '0:.5 .5:.7 1:.5', ...embers.fade },
    },
    rim: {
      seconds: 2,
      hit: 0.5,
      shift: sparks((_, i) => (i % 3 ? '0:0,0' : around(i ? 2 : 0))),
      fade: { light: '0:.4 .5:1 1:.4', ...sparks((_, i) => (i % 3 ? '0:0' : '0:1')) },
    },
    orbit: { seconds: 1, hit: 0.5, shift: orbit, fade: sparks((_, i) => (i % 2 ? '0:0' : '0:1')) },
    beckon: {
      seconds: 1.2,
      hit: 0.5,
      stretch: { ring: '0:.4,.4 .7:1,1 1:1.1,1.1' },
      fade: { ring: '0:0 .2:1 .7:.9 1:0', halo: '0:.2 .5:.6 1:.2' },
    },
    reach: {
      seconds: 1,
      hit: 0.4,
      turn: { core: '0:180' },
      shift: { core: '0:-46,72 .35:-33,54 .5:-33,54 1:-46,72' },
      stretch: { ring: '0:.1,.1 .35:.1,.1 .9:.8,.8' },
      fade: { core: '0:1', ring: '0:0 .35:1 .9:0 1:0', halo: '0:0 .35:.8 .9:0 1:0' },
    },
    tap: {
      seconds: 1,
      hit: 0.4,
      shift: { core: '0:46,-72 .35:33,-54 .5:33,-54 1:46,-72' },
      stretch: { ring: '0:.1,.1 .35:.1,.1 .9:.8,.8' },
      fade: { core: '0:1', ring: '0:0 .35:1 .9:0 1:0', halo: '0:0 .35:.8 .9:0 1:0' },
    },
  } satisfies Record<string, Move>,
}
