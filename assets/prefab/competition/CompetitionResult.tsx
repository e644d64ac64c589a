/*
 * Lays out the screen between matches, with a title animation, one slate per match and a button to
 * go on.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Slate, Text } from '#kit'
import { CompetitionResult } from '#modules/competition/CompetitionResult.ts'

const art = (frame: string) => `ui/Competition#${frame}`

/**
 * Slates stand at x -224, 0 and 224, 24 apart. Win and lose share one spot, so both visible would
 * overlap.
 */
export default (
  <node use={CompetitionResult}>
    <Backdrop />
    <spine name="title" y={150} />
    <node name="matches" y={-70}>
      {['第一场', '第二场', '第三场'].map((match, index) => (
        <Slate name={`match${index + 1}`} w={200} h={110} x={224 * (index - 1)}>
          <Text on="ink" text={match} size={sizes.large} color={text.titleOnInk} y={24} />
          <sprite name="win" src={art('bq_sjdj_shenli')} y={-20} scale={1.2} />
          <sprite name="lose" src={art('bq_sjdj_shibai')} y={-20} scale={1.2} />
        </Slate>
      ))}
    </node>
    <Btn name="btnNext" text="下一场" y={-220} w={200} />
  </node>
)
