/*
 * Lays out a popup with the best single hit at the top and a reward track beneath it, run by
 * ActivityWorldBossServerReward. The named texts, sprites and spines hold no values here, so the
 * class has to fill them. The Empty text lies over the same area, for the time before anyone has
 * fought.
 */
import { sizes, text } from '#art/style.ts'
import { Empty, Popup, Progress, Small, Text, TierSlot } from '#kit'
import { ActivityWorldBossServerReward } from '#modules/activityworldboss/ActivityWorldBossServerReward.ts'

/**
 * Width of the bar and of the tier area alike. The tier area starts at x -320 with its anchor on
 * the left, so positions inside it run from 0 to 640 along the bar.
 */
const BAR = 640

export default (
  <Popup use={ActivityWorldBossServerReward} title="全服伤害奖励" w={800} h={590}>
    <Small text="任何人的单次最高伤害达标，全服都能领取" y={214} />
    <Text name="time" bold color={text.titleOnPaper} y={184} />
    <node name="best" y={48}>
      <sprite src="ui/ranking#dais0" y={-12} />
      <spine name="q_role" y={-64} scale={0.72} />
      <spine name="appellation" y={96} scale={0.7} />
      <Text name="name" bold size={sizes.large} color={text.titleOnPaper} ax={0} x={150} y={14} />
      <Small text="单次最高伤害" ax={1} x={-150} y={30} />
      <Text name="damage" bold size={sizes.large} ax={1} x={-150} y={0} />
    </node>
    <Empty text="还没有人挑战过首领" y={30} />
    <node name="track" y={-190}>
      <Progress w={BAR} tone="gold" />
      <node name="content" ax={0} x={-BAR / 2} w={BAR}>
        <TierSlot />
      </node>
    </node>
  </Popup>
)
