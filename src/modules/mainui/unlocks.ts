import { FunEnums } from '#enums/FunEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { settleFirstRecharge } from './firstrecharge.ts'

type Feature = Row<'FunctionUnlockDB'>

const HERO_LEVEL = 3
/** What may have unlocked a feature: the player's level, a checkpoint, a storey, a summon, a treasure. */
const reasons = [1, 2, HERO_LEVEL, 5, 6, 11]

const features = () => Object.values(DBMgr.data.FunctionUnlockDB)

/** What is open when the player comes is no news. */
export function initFunLock(): void {
  for (const feature of features()) feature.opened = SceneModel.funOpen(feature.id)
}

/** Looks for features that are open since the last time. `level` is that of the hero who rose. */
export function checkFunOpen(reason: number, level?: number): void {
  if (reasons.includes(reason)) {
    for (const feature of features()) {
      if (feature.opened || !SceneModel.funOpen(feature.id, false, reason === HERO_LEVEL ? level : undefined)) continue
      feature.opened = true
      funOpenRed(feature)
    }
  }
  settleFirstRecharge()
}

/** The badge of a new feature invites the player until he has seen its window. */
function funOpenRed({ id, redTipListSwitch }: Feature): void {
  const window = FunEnums.funMapping.get(id)
  if (redTipListSwitch === 1 && window) {
    RedMgr.openred.add(window)
    for (const [badge, leadsTo] of RedMgr.funmapping) if (leadsTo === window) RedMgr.updateRed(badge)
  }
  RedMgr.checkFunOpenRed(id)
}
