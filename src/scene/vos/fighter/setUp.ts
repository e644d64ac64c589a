/*
 * Prepares a fighter's record for a fight from the data it is sent with. Old buffs and passives go
 * first, then the role's kind decides where passives and starting attributes come from.
 * Suppression is laid on top of these, and health is filled last, when nothing here changes the
 * attributes any more.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { flog } from '#koru/utils/flog.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { WHOLE } from '#utils/num.ts'
import { shareOf } from '../../chance.ts'
import type { FighterData } from '../FighterData.ts'
import type { RoleVo } from '../RoleVo.ts'
import { creatureAttributes, heroAttributes } from './heroAttributes.ts'
import { addHeroPassives, addPassives } from './heroPassives.ts'
import { roleRowOf } from './roleRow.ts'

export function zeroAttributes(): ById<number> {
  return Object.fromEntries(Object.keys(AttMgr.attName).map(key => [key, 0]))
}

/**
 * Answers false when no role row is found; by then the buffs are cleared and the data replaced,
 * while level, star and attributes are still the former ones.
 */
export function setUp(vo: RoleVo, data: FighterData): boolean {
  const role = roleRowOf(data, vo.view.isPet)
  vo.clearBuffs()
  vo.data = data
  if (!role) return false
  vo._baseData = role
  vo.star = data.star ?? 1
  vo.lv = data.lv ?? 1
  vo.realmLv = data.realmLv ?? 0
  vo._curhp = 1
  vo._hurttime = 0
  vo.initPassive()
  vo.talent = false

  if (vo.view.isPet) {
    // Merged into the present table, while the other branches replace it: keys that creatures lack
    // keep their values.
    Object.assign(vo._prewarAtt, creatureAttributes(data))
  } else if (role.objectType !== CampEnums.PLAYER) {
    addPassives(vo, [...role.passiveSkillLvGroupId, ...(data.passives ?? [])])
    vo._prewarAtt = monsterAttributes(role, vo.lv)
  } else if (!vo.isAll) {
    addHeroPassives(vo, data)
    vo._prewarAtt = heroAttributes(vo, data)
  }
  if (data.supress) suppress(vo, data.supress)

  if (!vo.isHangUp && !vo.isAll) vo.curHp = vo.hp
  if (SceneModel.running) flog.log(role.alias, vo._prewarAtt)
  return true
}

function monsterAttributes(role: Row<'RoleDB'>, lv: number): ById<number> {
  const row: Partial<ById<number>> = { ...DBMgr.row('AttritubeDB', role.attritubeID) }
  // Growth is in hundredths per level above the first: base 100 with growth 250 is 110 at level 5.
  const grown = (key: string) => (row[key] ?? 0) + ((lv - 1) * (row[`${key}_grow`] ?? 0)) / 100
  return Object.fromEntries(Object.keys(AttMgr.attName).map(key => [key, grown(key)]))
}

/** Enemies grow stronger against a player whose power falls short. */
function suppress(vo: RoleVo, bands: Row<'BattlePowerSuppressDB'>): void {
  const band = bands.index ?? 0
  const share = bands.AttritubePer[band]
  const raise = (keys: string[], by = 0) => {
    // Adds points, whereas the loop below raises by a share of the present value. A band without
    // an entry adds 0.
    for (const key of keys) vo._prewarAtt[key] = vo.prewarAtt(key) + by
  }
  if (share) {
    for (const key of ['atk', 'physicsDef', 'magicDef']) vo._prewarAtt[key] = shareOf(vo.prewarAtt(key), WHOLE + share)
  }
  raise(['damagePer', 'redPer'], bands.AttritubePlus1[band])
  raise(['hit', 'dodge', 'crit'], bands.AttritubePlus2[band])
  addPassives(vo, [bands.skillID[band]])
}
