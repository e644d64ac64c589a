/*
 * Draws the card for an owned ornament: score, attributes, a lock knob in the head, and two skill
 * rows with a picture, a name and a description. Names shrink to fit one line, but a description
 * has no fixed height. The rows and columns around it resize, so a long text makes the skills
 * block taller.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, CardText, Heading, ItemCard, Knob, Text } from '#kit'
import { OrnamentTip } from '#modules/tips/OrnamentTip.ts'

const WIDTH = 300
/** A skill's picture, and what stands beside it. */
const ICON = 50
const GAP = 12
/**
 * 300 - 50 - 12 = 238, so picture, gap and text together fill the card's width. The skill rows
 * take the same `GAP` for their layout, which keeps the sum right when it changes.
 */
const TEXT = WIDTH - ICON - GAP

export default (
  <node use={OrnamentTip}>
    <Backdrop name="bg" />
    <ItemCard
      cell={{ x: -116, y: -64 }}
      foot={24}
      facts={[['类型：饰品'], ['评分：', 'score']]}
      head={<Knob name="lock" src="icon_common_xiaosuo2" x={134} y={-30} scale={1.2} />}
    >
      <Heading on="ink" text="饰品属性" w={WIDTH} />
      {[1, 2].map(k => (
        <CardText name={`attribute${k}`} h={26} fit="shrink" />
      ))}
      <node name="skills" layout={{ kind: 'column', gap: 8, resize: true }}>
        <Heading on="ink" text="饰品技能" w={WIDTH} h={22} />
        {[1, 2].map(k => (
          <node name={`skill${k}`} layout={{ kind: 'row', gap: GAP, across: 'start', resize: true }}>
            <node name="img" w={ICON} h={ICON} button>
              <sprite name="frame" w={ICON} h={ICON} />
              <sprite name="icon" w={ICON - 10} h={ICON - 10} />
            </node>
            <node name="texts" layout={{ kind: 'column', resize: true, across: 'start' }}>
              <Text name="name" bold w={TEXT} h={28} align="left" fit="shrink" />
              <CardText name="describe" size={sizes.small} w={TEXT} />
            </node>
          </node>
        ))}
      </node>
    </ItemCard>
  </node>
)
