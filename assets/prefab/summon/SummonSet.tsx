/*
 * Fills the shared settings sheet with this screen's two option texts.
 */
import { SettingsSheet } from '#modules/summon/SettingsSheet.tsx'
import { SummonSet } from '#modules/summon/SummonSet.ts'

export default (
  <SettingsSheet use={SummonSet} spare="求得已满星的英雄时，自动转化为精魄" badge="求仙令达到10枚时显示红点" />
)
