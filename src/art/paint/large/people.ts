import { backs } from './backs.ts'
import { beings } from './beings.ts'
import { eyes, features as f } from './faces.ts'
import { hairstyles as h } from './hair.ts'
import { headgear as g } from './headgear.ts'
import type { Layer } from './pen.ts'
import { tools } from './tools.ts'
import { weapons } from './weapons.ts'

/** Shapes of the doll "person", drawn for a large size under the names of the small ones. */
export const people: Readonly<Record<string, readonly Layer[]>> = {
  skull: h.skull,
  face: [...f.warrior, ...eyes('fierce', '#a8502a'), ...f.sternBrows, ...f.broadNose, ...f.stern],
  man: [...f.man, ...eyes('hero', '#5a4030'), ...f.swordBrows, ...f.nose, ...f.calm],
  woman: [...f.woman, ...eyes('maid', '#4a6a8a'), ...f.willowBrows, ...f.nose, ...f.lips],
  fringe: h.swept,
  locks: h.parted,
  style0: h.knot,
  style2: [...h.knot, ...g.crownPin],
  style3: h.buns,
  style4: g.headband,
  style5: h.longBeard,
  style6: g.helmet,
  style7: g.hood,
  ape: beings.ape,
  stone: beings.stone,
  flames: g.flames,
  wrath: h.fullBeard,
  warHorns: g.warHorns,
  antlers: g.antlers,

  long: h.long,
  cape: backs.cape,
  wings: backs.sunWings,
  shell: backs.shell,
  sash: backs.redSash,
  serpent: beings.serpent,

  trident: weapons.trident,
  spade: tools.spade,
  umbrella: tools.umbrella,
  streamers: tools.mourningStaff,
}
