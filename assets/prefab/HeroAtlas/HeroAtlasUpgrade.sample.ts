/*
 * Opens the upgrade window for one hero who is not owned, partly raised and at the highest level.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { openPage, storeRaised } from '#modules/HeroAtlas/pages.ts'
import type { Sample } from '#src/dev/sample.ts'

const HOUYI = 1001

/**
 * Level 0 stores nothing, which leaves the hero without an entry. Otherwise the level is stored
 * first, as the page shows what is stored.
 */
const atLevel = (aLv: number) => () => {
  if (aLv) storeRaised({ [HOUYI]: { aHeroId: HOUYI, aLv } })
  openPage(DBMgr.row('RoleDB', HOUYI))
}

/**
 * A level is worth 3 attack and 30 health: level 6 shows 18 and 180, with 21 and 210 for level 7.
 */
export default [
  { name: 'not owned', open: atLevel(0), reads: { lb_2: '0', lb_3: '3', lb_6: '30', lb_5: '0' } },
  {
    name: 'rising',
    player: { heroes: [HOUYI], stars: { [HOUYI]: 8 } },
    open: atLevel(6),
    reads: { lb_2: '18', lb_3: '21', lb_5: '180', lb_6: '210', lb_12: '后羿达到7星后可提升' },
  },
  {
    name: 'highest',
    player: { heroes: [HOUYI], stars: { [HOUYI]: 12 } },
    open: atLevel(12),
    reads: { lb_2: '36', lb_5: '360' },
  },
] satisfies Sample[]
