import { AffixCard, Backdrop, Line, Rich, Slate, Small } from '#kit'
import { sizes, text } from '../../../src/art/style.ts'
import { SkillBuffTip } from '../../../src/modules/tips/SkillBuffTip.ts'
import { SkillTip } from '../../../src/modules/tips/SkillTip.ts'

const WIDTH = 480
const words = { on: 'ink', w: WIDTH - 56, ay: 1, use: SkillBuffTip } as const

export default (
  <node use={SkillTip}>
    <Backdrop name="blackBg" />
    <node name="info">
      <Slate name="bg" w={WIDTH} h={260} ay={1} color="#857e77" />
      <sprite name="img" x={-174} y={-62} />
      <label
        name="name"
        size={sizes.large}
        bold
        color={text.titleOnInk}
        w={300}
        h={34}
        ax={0}
        x={-120}
        y={-46}
        align="left"
        fit="shrink"
      />
      <Small on="ink" name="lv" ax={0} x={-120} y={-78} />
      <Line name="tag" w={WIDTH - 40} y={-112} />
      <Rich name="richtext1" y={-128} {...words} />
      <Line name="line2" w={WIDTH - 40} />
      <node name="rts" ay={1} layout={{ kind: 'column', gap: 6, resize: true }}>
        <Rich {...words} />
      </node>
    </node>
    <AffixCard x={395} />
  </node>
)
