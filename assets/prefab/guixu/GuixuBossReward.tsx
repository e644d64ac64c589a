/*
 * Popup with a scrolling list of boss rewards. The single `BossRewardRow` is the template for the
 * rows, and `GuixuLeaderRewardItem` is the script bound to it.
 */
import { Cells, Popup } from '#kit'
import { GuixuBossReward } from '#modules/guixu/GuixuBossReward.ts'
import { GuixuLeaderRewardItem } from '#modules/guixu/GuixuLeaderRewardItem.ts'
import { BossRewardRow } from '#src/prefab/towers/BossRewardRow.tsx'

export default (
  <Popup title="首领奖励" w={820} h={580} use={GuixuBossReward}>
    <Cells w={780} h={500} y={-26}>
      <BossRewardRow use={GuixuLeaderRewardItem} />
    </Cells>
  </Popup>
)
