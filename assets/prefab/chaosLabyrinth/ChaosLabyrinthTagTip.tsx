/*
 * Lays out a small description tip over an undimmed screen. The anchor of -0.06 lifts the paper's
 * lower edge about 7 above its position (0.06 × 112).
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Paper, Rich } from '#kit'
import { ChaosLabyrinthTagTip } from '#modules/chaosLabyrinth/ChaosLabyrinthTagTip.ts'

export default (
  <node use={ChaosLabyrinthTagTip}>
    <Backdrop opacity={0} />
    <Paper name="tip" w={380} h={112} ay={-0.06}>
      <Rich name="descLbl" size={sizes.small} lineHeight={24} w={340} y={63} />
    </Paper>
  </node>
)
