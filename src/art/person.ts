import type { Doll } from './doll.ts'
import { personMoves } from './personmoves.ts'

/** One who wears a robe: three heads tall, turned to the right. */
export const person: Doll = {
  name: 'person',
  origin: [100, 228],
  joints: {
    root: [100, 228, ''],
    body: [100, 228, 'root'],
    hip: [100, 152, 'body'],
    leg: [93, 172, 'hip'],
    farLeg: [109, 172, 'hip'],
    skirt: [100, 150, 'hip'],
    torso: [100, 152, 'hip'],
    cape: [88, 112, 'torso'],
    farArm: [118, 117, 'torso', 12],
    farElbow: [118, 143, 'farArm', 38],
    head: [99, 106, 'torso'],
    mane: [84, 88, 'head'],
    arm: [84, 117, 'torso', 6],
    elbow: [85, 144, 'arm', 54],
    grip: [85, 176, 'elbow'],
    swing: [100, 140, 'body'],
  },
  limbs: {
    aura: { joint: 'torso', box: [26, 22, 148, 148], additive: true },
    shadow: { joint: 'root', box: [52, 217, 96, 22] },
    cape: { joint: 'cape', box: [10, 102, 100, 116] },
    mane: { joint: 'mane', box: [44, 64, 62, 116] },
    farLeg: { joint: 'farLeg', box: [94, 164, 42, 68] },
    leg: { joint: 'leg', box: [78, 164, 42, 68] },
    farArm: { joint: 'farArm', box: [102, 106, 34, 48] },
    farElbow: { joint: 'farElbow', box: [94, 134, 50, 54] },
    skirt: { joint: 'skirt', box: [50, 142, 100, 82] },
    torso: { joint: 'torso', box: [68, 96, 66, 66] },
    head: { joint: 'head', box: [26, -20, 132, 166] },
    arm: { joint: 'arm', box: [68, 104, 34, 50] },
    weapon: { joint: 'grip', box: [12, 126, 216, 118] },
    elbow: { joint: 'elbow', box: [60, 132, 52, 56] },
    swing: { joint: 'swing', box: [130, 40, 110, 196], additive: true, hidden: true },
  },
  shapes: {
    shadow: [['shade', 'M54 228a46 9 0 1 0 92 0a46 9 0 1 0 -92 0Z']],
    swing: [
      ['sheen', 'M138 44Q290 112 160 232Q214 130 138 44Z'],
      ['glow', 'M150 58Q266 116 172 218Q230 130 150 58Z'],
    ],
    burst: [
      ['halo', '186 132 46 46'],
      ['glow', 'M186 98L192 126L220 132L192 138L186 166L180 138L152 132L180 126Z'],
    ],
    aura: [
      ['sheen', 'M30 96a70 70 0 1 0 140 0a70 70 0 1 0 -140 0ZM44 96a56 56 0 1 1 112 0a56 56 0 1 1 -112 0Z'],
      ['gold', 'M38 96a62 62 0 1 0 124 0a62 62 0 1 0 -124 0ZM43 96a57 57 0 1 1 114 0a57 57 0 1 1 -114 0Z'],
      ['gold', 'M100 24L106 34L100 44L94 34ZM51 45L62 48L65 59L54 56ZM149 45L138 48L135 59L146 56Z'],
    ],
  },
  moves: personMoves,
}
