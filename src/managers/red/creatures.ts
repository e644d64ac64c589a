/*
 * Tells whether the dots for creatures are lit, from what CreaturModel finds possible, from flags,
 * and from the eggs in the bag. The entrances only join such answers, and one that is on is
 * enough.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { CreaturModel } from '#modules/creatur/CreaturModel.ts'
import { DBMgr } from '../DBMgr.ts'
import { RedDotKeys as Key } from '../RedDotKeys.ts'
import { anyFlag, anyRed, count, flag } from './terms.ts'

export function getCreaturLvUpRed(): boolean {
  return CreaturModel.isCanLvUpCreatur() || CreaturModel.isCanBreakCreatur()
}

export function getCreaturStarUpRed(): boolean {
  // Goes through the whole table, not a list of the player's own creatures, and stops at the first
  // hit.
  return Object.values(DBMgr.data.CreaturroleDB).some(({ id }) => CreaturModel.isCanStarUpCreatur(id))
}

export function creaturFeedEntrance(): boolean {
  return anyRed(Key.CREATURLVUP, Key.CREATURSTARUP)
}

export function creaturBreedingHouse(): boolean {
  return anyFlag(Key.CREATURAPPLYRECORD, Key.CREATURCANMAKE, Key.CREATURINCUBATESUCESS, Key.CREATUREMPTYMYSELF)
}

export function creaturGather(): boolean {
  return anyFlag(Key.CREATURGATHEREMPTY, Key.CREATURGATHEREMPTYCOUNT, Key.CREATURGATHER)
}

export function creaturMainUI(): boolean {
  return creaturGather() || creaturBreedingHouse() || flag(Key.CREATURLVUP)
}

export function hasCreaturAggs(): boolean {
  const items = Object.keys(UserModel.instance.itemNumMap)
  // An id in the map isn't enough: its count must be above zero. Ids that itemsDB lacks are passed
  // over.
  return (
    SceneModel.funOpen(Feature.CREATURES) &&
    items.some(id => DBMgr.data.itemsDB[id]?.type === ItemTypeEnums.EGG && count(id) > 0)
  )
}
