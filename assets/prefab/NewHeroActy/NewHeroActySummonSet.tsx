/*
 * Gives the shared settings sheet its driver and the wording of two options for this event.
 */
import { NewHeroActySummonSet } from '#modules/NewHeroActy/NewHeroActySummonSet.ts'
import { SettingsSheet } from '#modules/summon/SettingsSheet.tsx'

export default (
  <SettingsSheet use={NewHeroActySummonSet} spare="满星英雄将自动转化为精魄" badge="搜神券满10张红点提示" />
)
