import { DBMgr } from '#managers/DBMgr.ts'
import { openPage, storeRaised } from '#modules/HeroAtlas/pages.ts'
import type { Sample } from '#src/dev/sample.ts'

const HOUYI = 1001

const atLevel = (aLv: number) => () => {
  if (aLv) storeRaised({ [HOUYI]: { aHeroId: HOUYI, aLv } })
  openPage(DBMgr.row('RoleDB', HOUYI))
}

export default [
  { name: 'not owned', open: atLevel(0) },
  { name: 'rising', player: { heroes: [HOUYI], stars: { [HOUYI]: 8 } }, open: atLevel(6) },
  { name: 'highest', player: { heroes: [HOUYI], stars: { [HOUYI]: 12 } }, open: atLevel(12) },
] satisfies Sample[]
