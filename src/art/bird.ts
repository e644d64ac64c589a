import type { Doll } from './doll.ts'

/** A bird on the wing, turned to the right. */
export const bird: Doll = {
  name: 'bird',
  origin: [110, 216],
  joints: {
    root: [110, 216, ''],
    body: [110, 216, 'root'],
    trunk: [112, 130, 'body'],
    farWing: [126, 112, 'trunk'],
    tail: [74, 138, 'trunk'],
    farLeg: [124, 158, 'trunk'],
    leg: [108, 160, 'trunk'],
    head: [146, 112, 'trunk'],
    wing: [104, 114, 'trunk'],
    swing: [170, 130, 'body'],
  },
  limbs: {
    shadow: { joint: 'root', box: [64, 206, 92, 20] },
    aura: { joint: 'trunk', box: [14, 10, 204, 204] },
    farWing: { joint: 'farWing', box: [104, 14, 106, 116] },
    tail: { joint: 'tail', box: [0, 108, 92, 96] },
    farLeg: { joint: 'farLeg', box: [108, 148, 40, 54] },
    leg: { joint: 'leg', box: [92, 148, 40, 56] },
    trunk: { joint: 'trunk', box: [58, 84, 112, 90] },
    head: { joint: 'head', box: [82, -8, 152, 170] },
    wing: { joint: 'wing', box: [2, 8, 124, 124] },
    swing: { joint: 'swing', box: [180, 70, 100, 130], additive: true, hidden: true },
  },
  shapes: {
    shadow: [['shade', 'M66 216a44 8 0 1 0 88 0a44 8 0 1 0 -88 0Z']],
    swing: [
      [
        'glow',
        'M184 76Q252 92 262 148Q232 108 184 76ZM182 100Q238 114 250 174Q224 132 182 100ZM182 126Q222 136 236 192Q210 154 182 126Z',
      ],
    ],
  },
  moves: {
    wait: {
      seconds: 1.2,
      shift: { trunk: '0:0,0 .5:0,9 1:0,0' },
      turn: { wing: '0:-14 .5:34 1:-14', farWing: '0:10 .5:-28 1:10', tail: '0:0 .5:-6 1:0', head: '0:0 .5:-3 1:0' },
      stretch: { wing: '0:1,1 .5:1,.86 1:1,1', farWing: '0:1,1 .5:1,.86 1:1,1' },
    },
    move: {
      seconds: 0.5,
      shift: { trunk: '0:0,6 .5:0,16 1:0,6' },
      turn: {
        trunk: '0:-10',
        wing: '0:-20 .5:46 1:-20',
        farWing: '0:16 .5:-40 1:16',
        tail: '0:-6 .5:-14 1:-6',
        head: '0:8',
        leg: '0:-40',
        farLeg: '0:-44',
      },
    },
    bite: {
      seconds: 0.8,
      hit: 0.45,
      shift: { trunk: '0:0,0 .3:-24,34 .44:58,-6 .6:50,0 1:0,0' },
      turn: {
        trunk: '0:0 .3:18 .44:-24 .6:-18 1:0',
        head: '0:0 .3:-10 .44:10 1:0',
        wing: '0:0 .3:-30 .44:54 .6:40 1:0',
        farWing: '0:0 .3:24 .44:-50 .6:-40 1:0',
        leg: '0:0 .3:-20 .44:60 .6:50 1:0',
        farLeg: '0:0 .3:-20 .44:64 .6:54 1:0',
      },
      fade: { swing: '0:0 .4:0 .46:1 .64:0' },
    },
    gust: {
      seconds: 1,
      hit: 0.5,
      shift: { trunk: '0:0,0 .36:-12,26 .5:4,10 1:0,0' },
      turn: {
        trunk: '0:0 .36:22 .5:-6 .74:-4 1:0',
        wing: '0:0 .36:-44 .5:70 .74:60 1:0',
        farWing: '0:0 .36:36 .5:-66 .74:-56 1:0',
        head: '0:0 .36:-14 .5:6 1:0',
        tail: '0:0 .36:-16 .5:10 1:0',
      },
      fade: { swing: '0:0 .42:0 .5:1 .8:0' },
    },
    stun: {
      seconds: 1.2,
      shift: { trunk: '0:0,-14 .5:0,-8 1:0,-14' },
      turn: {
        trunk: '0:-8 .5:8 1:-8',
        wing: '0:40 .5:56 1:40',
        farWing: '0:-36 .5:-50 1:-36',
        head: '0:-30 .5:-10 1:-30',
      },
    },
    death: {
      seconds: 1,
      shift: { trunk: '0:0,0 .24:-14,30 .6:-10,-52 .7:-10,-46 .8:-10,-52 1:-10,-52' },
      turn: {
        trunk: '0:0 .24:30 .6:10 1:8',
        wing: '0:0 .24:-40 .6:72 1:76',
        farWing: '0:0 .24:30 .6:-60 1:-64',
        head: '0:0 .24:20 .6:-50 1:-54',
        leg: '0:0 .6:60 1:60',
        farLeg: '0:0 .6:56 1:56',
      },
    },
    enter: {
      seconds: 1.2,
      shift: { trunk: '0:-160,220 .4:0,-10 .54:0,6 1:0,0' },
      turn: {
        trunk: '0:-30 .36:-20 .48:16 1:0',
        wing: '0:-30 .4:-30 .54:60 .7:-20 .84:40 1:-14',
        farWing: '0:20 .4:20 .54:-50 .7:16 .84:-30 1:10',
      },
      fade: { shadow: '0:0 .4:1' },
    },
  },
}
