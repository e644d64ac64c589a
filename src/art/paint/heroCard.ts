import { cast } from '../cast.ts'
import { dressOf, seedOf } from '../dress.ts'
import { person } from '../person.ts'
import { limbsOf } from '../wardrobe.ts'
import type { Painter } from './brush.ts'
import { within } from './figure.ts'
import { largeLimb } from './largeFigures.ts'

const BUST = { box: [50, 16, 112, 112], limbs: ['cape', 'mane', 'farArm', 'skirt', 'torso', 'head', 'arm'] } as const
/** Of one without a head, whose face is on his chest. */
const CHEST = { box: [62, 88, 82, 82], limbs: ['farArm', 'arm', 'skirt', 'head', 'torso'] } as const

/** Head and shoulders of the hero that `text` names, as in his large figure. */
export const heroCard: Painter = (ctx, width, height, { text = '' }) => {
  const seed = seedOf(text)
  const role = cast[text] ?? {}
  const worn = limbsOf(role, dressOf(seed), seed)
  const { box, limbs } = worn.head === 'stump' ? CHEST : BUST
  within(ctx, width, height, role.card ?? box, () => {
    for (const name of limbs) {
      const [x, y, w, h] = person.limbs[name]!.box
      ctx.save()
      ctx.translate(x, y)
      // a limb that only the large figure has still needs a name for its shapes
      const shapes = worn[name] || 'nothing'
      largeLimb(ctx, w, h, { kind: 'largeLimb', text: `person ${name} ${shapes} ${text}`, variant: seed })
      ctx.restore()
    }
  })
}
