import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TreasureKind } from '#enums/TreasureKind.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { ActiveGuBaoModel } from '#modules/activeGuBao/ActiveGuBaoModel.ts'
import { GubaoModel } from '#modules/gubao/GubaoModel.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { RedDotKeys as Key } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { count, covers, flag } from './terms.ts'

declare module '#types' {
  interface Events {
    /** The page of treasures has to look at the badges of its cells. */
    GUbAOITEMRED: []
  }
}

const { SUPREME, ANCIENT, SPECIAL } = TreasureKind
/** Draws that are made at once. */
const TEN_DRAWS = 10

const owned = () => UserModel.instance.gubaoMap
const treasures = () => Object.values(DBMgr.data.GubaoDB)

/** What the next star of a treasure costs; nothing at its last one. */
function starRow({ quality }: Row<'GubaoDB'>, star: Num): Row<'GubaoStarUpDB'> | undefined {
  return DBMgr.data.GubaoStarUpDB[100 * quality + num(star)]
}

/** The player lacks it, but has its fragments. */
export function gubaoActiveRed(treasure: Num): boolean {
  const row = DBMgr.data.GubaoDB[treasure]
  return row !== undefined && !owned()[treasure] && count(row.debrisId) >= row.synthesisNum
}

/**
 * Whether there are more than enough fragments of other treasures of a quality or above: universal ones, and those of
 * treasures that have all of their stars.
 */
export function isGubaoFragment([need]: readonly Pair[] = []): boolean {
  if (!need?.length) return true
  const [quality, wanted] = need.map(Number) as [number, number]
  let found = count(GubaoModel.gubaoCurrencyFragment(quality) ?? 0)
  for (const { id, starLv } of Object.values(owned())) {
    const row = DBMgr.data.GubaoDB[id]
    if (row && row.quality >= quality && !starRow(row, starLv + 1)) found += count(row.debrisId)
  }
  return found > wanted
}

/** It can gain a star. */
export function gubaoLianhuaRed(treasure: Num): boolean {
  const row = DBMgr.data.GubaoDB[treasure]
  const record = owned()[treasure]
  if (!row || !record || row.type === SPECIAL || !SceneModel.funOpen(Feature.TREASURE_CULTIVATION)) return false
  const cost = starRow(row, record.starLv)
  return (
    cost !== undefined &&
    Boolean(cost.consumeItemsID[0]?.length) &&
    covers(cost.consumeItemsID) &&
    count(row.debrisId) >= cost.debrisQuantity &&
    isGubaoFragment(cost.subordinateDebrisQuantity)
  )
}

export function gubaoCarRed(treasure: Num): boolean {
  return gubaoActiveRed(treasure) || gubaoLianhuaRed(treasure)
}

export function gubaoActivePageRed(): boolean {
  return treasures().some(({ id, type }) => type !== SUPREME && gubaoActiveRed(id))
}

/** Off once the page was seen in this login. */
export function gubaoPageRed(): boolean {
  if (!SceneModel.funOpen(Feature.TREASURES) || GubaoModel.gubaoRedShowNum) return false
  return tellPage(gubaoActivePageRed())
}

/** The same for the tab on which they gain stars. */
export function gubaoLianHuaPage(): boolean {
  if (!SceneModel.funOpen(Feature.TREASURE_CULTIVATION) || GubaoModel.gubaoLianPageredNum) return false
  return treasures().some(({ id, type }) => type === ANCIENT && gubaoLianhuaRed(id))
}

export function zhibaoPageRed(): boolean {
  if (!SceneModel.funOpen(Feature.TREASURE_CULTIVATION)) return false
  return tellPage(treasures().some(({ id, type }) => type === SUPREME && gubaoCarRed(id)))
}

function tellPage(red: boolean): boolean {
  if (red) MsgMgr.emit('GUbAOITEMRED')
  return red
}

export function gubaoTen(): boolean {
  RedMgr.needItems.set(String(ItemEnums.GUBAOJUAN), Key.GUBAO_CALL_TEN)
  return count(ItemEnums.GUBAOJUAN) >= TEN_DRAWS
}

export function gubaoDraw(): boolean {
  return SceneModel.funOpen(Feature.TREASURE_DRAW) && (gubaoTen() || flag(Key.GUBAO_CALL_FREE))
}

export function guBaoSuiteRed(): boolean {
  return DBMgr.gubaoSuiteArr.some(({ id }) => GubaoModel.isCanActiveSuit(id))
}

export function gubaoisRed(): boolean {
  return gubaoPageRed() || gubaoDraw() || guBaoSuiteRed()
}

export function activeGuBaoActiveRed(): boolean {
  const model = ActiveGuBaoModel
  if (!SceneModel.funOpen(Feature.ACTIVE_TREASURES)) return false
  return (
    model.isCanUpActiveGuBao() ||
    model.isCanBreakActiveGuBao() ||
    DBMgr.activeGuBaoArr.some(({ id }) => model.isCanActiveActiveGuBao(id) || model.isCanLianHuaActiveGuBao(id))
  )
}
