/*
 * Lays out a sheet that stacks suite rows in a column without gaps. The description hangs from its
 * top edge at 14 in a row 132 high, which leaves 80 below it, room for three lines of 23.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Paper, Rich, Text } from '#kit'
import { ChaosLabyrinthSuiteTip } from '#modules/chaosLabyrinth/ChaosLabyrinthSuiteTip.ts'

export default (
  <node use={ChaosLabyrinthSuiteTip}>
    <Backdrop opacity={140} />
    <Paper name="tips" w={480} h={500} blocks layout={{ kind: 'column', gap: 0, across: 'center', resize: true }}>
      <node w={480} h={132}>
        <sprite name="iconImg" w={72} h={72} x={-182} />
        <Text name="nameLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-132} y={34} />
        <Rich name="descLbl" size={sizes.small} lineHeight={23} w={350} align="left" ax={0} ay={1} x={-132} y={14} />
      </node>
    </Paper>
  </node>
)
