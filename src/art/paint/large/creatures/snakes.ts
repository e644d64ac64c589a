/*
 * Puts each serpent together by spreading a shared body and then replacing its head, wings or
 * crowd; later keys win, so the body must come first. The lookup in `creatures` picks a likeness
 * for an unknown name by its seed modulo the number of entries, so adding, removing or moving an
 * entry can change how strangers look.
 */
import type { Limbs } from '../outfits.ts'
import { serpentBody } from './coils.ts'
import { headAt, mythFaces } from './mythFaces.ts'
import { dragonAntlers, dragonHead, frills, nineHeads, serpentHead } from './serpents.ts'
import { doubleWing, farSerpentWing, serpentWing } from './wings.ts'

/**
 * The body with a near and a far wing. An entry can still replace one of them: `mingshe` takes
 * `doubleWing` and keeps the far wing from here.
 */
const winged = { ...serpentBody, wing: serpentWing, farWing: farSerpentWing }

/** What the limbs of each serpent consist of. */
export const snakes: Readonly<Record<string, Limbs>> = {
  qiulong: { ...winged, head: dragonHead('#f2d38a', frills) },

  mingshe: { ...winged, wing: doubleWing, head: serpentHead('#e8a03a') },
  yayu: { ...serpentBody, head: headAt(146, 60, 0.94, mythFaces.fallenGod) },
  hujiao: { ...serpentBody, head: [...frills, ...serpentHead('#f0d03a')] },
  xiushe: { ...serpentBody, head: [...frills, ...serpentHead('#f0b030')] },
  jiuying: { ...serpentBody, ...nineHeads('#ff9a3a') },
  zhulong: { ...serpentBody, head: dragonHead('#ffb43a', dragonAntlers) },
  xuanshe: { ...serpentBody, head: serpentHead('#8fe0c0') },
  tengshe: { ...winged, head: dragonHead('#7fb0d8') },

  leizeshen: { ...winged, head: headAt(146, 62, 0.88, mythFaces.thunderer) },
  bashe: { ...serpentBody, head: serpentHead('#a8d85a') },
  xiangliu: { ...serpentBody, ...nineHeads('#f0d03a', frills) },
  xiangliuzhen: { ...serpentBody, ...nineHeads('#ff6a4a', frills) },
  mojiao: { ...serpentBody, head: dragonHead('#ff6a4a') },
  yinglong: { ...winged, head: dragonHead('#5ab0e0', dragonAntlers) },
  ranyi: { ...serpentBody, head: [...frills, ...serpentHead('#8fe0c0')] },
  shenlou: { ...serpentBody, head: dragonHead('#d86ab0', dragonAntlers) },
}
