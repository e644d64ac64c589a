/*
 * Puts a scrolling list into a titled popup; RaceTowerReward drives the popup and
 * RaceTowerRewardItem the row template.
 */
import { Cells, Popup } from '#kit'
import { RaceTowerReward } from '#modules/raceTower/RaceTowerReward.ts'
import { RaceTowerRewardItem } from '#modules/raceTower/RaceTowerRewardItem.ts'
import { BossRewardRow } from '#src/prefab/towers/BossRewardRow.tsx'

export default (
  <Popup title="首领奖励" w={820} h={580} use={RaceTowerReward}>
    <Cells w={780} h={500} y={-26}>
      <BossRewardRow use={RaceTowerRewardItem} />
    </Cells>
  </Popup>
)
