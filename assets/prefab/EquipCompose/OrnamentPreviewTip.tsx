/*
 * Draws the card that previews an ornament: its score, two attribute lines and a skills block with
 * two hint lines. The hints carry fixed words, since the skill itself is drawn at random, while
 * score and attributes are left for the controller to fill.
 */
import { Backdrop, CardText, Heading, ItemCard } from '#kit'
import { OrnamentPreviewTip } from '#modules/tips/OrnamentPreviewTip.ts'

const WIDTH = 300

export default (
  <node use={OrnamentPreviewTip}>
    <Backdrop name="bg" />
    <ItemCard cell={{ x: -116, y: -64 }} foot={26} facts={[['类型：饰品'], ['评分：', 'score']]}>
      <Heading on="ink" text="饰品属性" w={WIDTH} />
      {[1, 2].map(k => (
        <CardText name={`attribute${k}`} h={26} fit="shrink" />
      ))}
      <node name="skills" layout={{ kind: 'column', gap: 8, resize: true }}>
        <Heading on="ink" text="饰品技能" w={WIDTH} />
        {[1, 2].map(k => (
          <CardText name={`hint${k}`} text="附带技能：随机一个" h={26} fit="shrink" />
        ))}
      </node>
    </ItemCard>
  </node>
)
