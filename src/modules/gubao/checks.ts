// What is asked before a treasure grows. Where the answer is no, the player is told why, or led to what he lacks.
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { GubaoRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { levelPrice } from './rules.ts'

export function checkCultivation(): boolean {
  const isOpen = SceneModel.funOpen(Feature.TREASURE_CULTIVATION)
  if (!isOpen) TipMgr.langTip(2185 /* 古宝炼化尚未开启 */)
  return isOpen
}

export function checkLevelUp({ id, lv }: GubaoRecord): boolean {
  if (lv < DBMgr.getGubaoMaxLv(id)) return TipMgr.checkItems(levelPrice(lv))
  TipMgr.langTip(1352 /* 已达最高等级 */)
  return false
}
