import { text } from '#art/style.ts'
import { Rewards, Text } from '#kit'

/** What a ranked result shows in its row: difficulty, damage and reward. */
export const resultColumns = [
  <sprite name="hardImg" w={38} h={38} x={-6} />,
  <Text name="hardLbl" ax={0} x={18} />,
  <Text name="hurtLbl" bold color={text.titleOnPaper} x={150} />,
  <Rewards x={320} scale={0.56} />,
]
