/*
 * Lays out the question before buying stamina, with a box to stop asking until the next login. The
 * icon stands between two texts in one row, so they read as a sentence.
 */
import { sizes } from '#art/style.ts'
import { Check, Question, Text } from '#kit'
import { ChaosLabyrinthBuyItemTip } from '#modules/chaosLabyrinth/ChaosLabyrinthBuyItemTip.ts'
import { ROW, Stamina } from '#src/prefab/bosses/pieces.tsx'

/**
 * The gap has to follow the spread of ROW to take effect over any gap set there.
 */
export default (
  <Question title="购买神玉" ok="btnConfirm" cancel="btnCancel" use={ChaosLabyrinthBuyItemTip}>
    <node name="labs" h={44} y={44} layout={{ ...ROW, gap: 2 }}>
      <Text text="是否花费" size={sizes.large} />
      <sprite name="itemImg" w={44} h={44} />
      <Text name="descLbl" size={sizes.large} />
    </node>
    <node name="checkBox" w={220} h={44} y={-26}>
      <Check name="bg" mark="checkImg" text="本次登录不再提示" x={-84} />
    </node>
    <Stamina adds={false} />
  </Question>
)
