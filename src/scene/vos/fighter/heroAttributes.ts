/*
 * Computes the attributes a hero starts a fight with, out of the hero's own values, the creature
 * at its side, percentage rates and flat extras. The hero's own values come from the ready map in
 * the data, and from the panel where that map is absent or has gaps. The creature's part is
 * gathered first and then scaled by a multiplier from its quality. Pets use the creature
 * calculation alone, without multiplier or talents.
 */
import type { Attribute } from '#db/AttritubeDB.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { panelOf } from '#managers/att/panel.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import { ATTRIBUTES, aptitudes } from '#modules/creatur/rules.ts'
import { int, num, WHOLE } from '#utils/num.ts'
import type { FighterData } from '../FighterData.ts'
import type { RoleVo } from '../RoleVo.ts'

export function creatureAttributes(creature: Partial<CreaturRecord>): ById<number> {
  const { creaturGroup = 0, star = 1 } = creature
  return Object.fromEntries(
    ATTRIBUTES.map(key => [key, AttMgr.GetCreaturAttByStarLv(key, creaturGroup, creature[aptitudes[key]] ?? 0, star)]),
  )
}

/** What a hero begins a fight with. */
export function heroAttributes(vo: RoleVo, data: FighterData): ById<number> {
  const { heroAttmap, heroAttmapHasGaps, attributeRates = {}, creatur, extraAtt = {} } = data
  const multiplier = creatur ? creatureMultiplier(creatur) : 0
  const shares = creatureShares(data, multiplier)
  // The panel is only prepared when the map cannot answer for every key.
  const panel = heroAttmap && !heroAttmapHasGaps ? undefined : heroPanel(vo)

  const values: ById<number> = {}
  for (const key of Object.keys(AttMgr.attName) as Attribute[]) {
    // A missing, zero or unreadable entry falls through to the panel, or to 0 without one.
    const own = Number(heroAttmap?.[key]) || (panel?.(key) ?? 0)
    // The creature's own attributes meet the multiplier a second time here; the game is balanced on that.
    values[key] = own + Math.max(shares[key] ?? 0, 0) * multiplier
  }
  // Rates come before the flat extras, so extras are not scaled: 200 with a rate of half of
  // `WHOLE` and an extra of 50 gives 350, not 375.
  for (const [key, rate] of Object.entries(attributeRates)) {
    values[key] = ((values[key] ?? 0) * (WHOLE + num(rate))) / WHOLE
  }
  for (const [key, extra] of Object.entries(extraAtt)) values[key] = (values[key] ?? 0) + num(extra)
  return values
}

function creatureMultiplier({ creaturNo, quality }: CreaturRecord): number {
  // Quality counts from 1, the list from 0. Without a row or an entry the multiplier is 0, and the
  // creature adds nothing.
  return (DBMgr.row('CreaturroleDB', creaturNo)?.multiplying[quality - 1] ?? 0) / WHOLE
}

function creatureShares({ creatur, creaturAttr }: FighterData, multiplier: number): ById<number> {
  const shares: ById<number> = {}
  if (creatur) {
    for (const [key, value] of Object.entries(creatureAttributes(creatur))) shares[key] = value * multiplier
    for (const id of creatur.talentSkillList ?? []) {
      const [key, value] = DBMgr.data.CreatursTalentDB[id]?.talentAttribute[0] ?? []
      if (key) shares[key] = (shares[key] ?? 0) + int(value)
    }
  }
  // Ready creature values with health above 0 replace the shares worked out above, talents
  // included, for the keys in `ATTRIBUTES`; other keys keep their talent shares.
  if (creaturAttr && num(creaturAttr.hp) > 0) for (const key of ATTRIBUTES) shares[key] = num(creaturAttr[key])
  return shares
}

/**
 * Reads star, level and realm level off the fighter, so `setUp` has to store them before this
 * runs.
 */
function heroPanel(vo: RoleVo): (key: Attribute) => number {
  return panelOf(vo.roleId, vo.star, vo.lv, vo.realmLv, {
    equips: vo.heroEquip,
    weapon: vo.weapon,
    refits: vo.weaponRefit,
    gubaos: vo.gubaoMap,
    gubaoSkills: vo.gubaoSkillMap,
    atlas: vo.atlas,
    pills: vo.pilldata,
    formations: vo.formationsMap,
    titleId: vo.tianDaoId,
    soulSlots: vo.heroSoulMap,
    souls: vo.soulMap,
    raceLv: vo.raceTotenLv,
    sagePoint: vo.sagePoint,
    activeGubaos: vo.activeGubaoMap,
    gubaoSuites: vo.gubaoSuiteMap,
  })
}
