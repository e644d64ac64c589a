/*
 * Lays out a story dialogue: two speakers, a text box along the bottom and a name plate for each
 * side. The words are typed out by Typewriter, while WorldPlot runs the scene. The talk node is
 * larger than the 1280 × 720 screen, so a tap anywhere reaches it.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Text } from '#kit'
import { Typewriter } from '#modules/plot/Typewriter.ts'
import { WorldPlot } from '#modules/WorldMap/WorldPlot.ts'

const BOX = { w: 1120, h: 176, y: -256 }
const NAME_X = 410
/**
 * The plates sit on the upper edge of the box: -256 + 88 + 6 = -162. Moving or resizing the box
 * takes them along.
 */
const NAME_Y = BOX.y + BOX.h / 2 + 6

export default (
  <node use={WorldPlot}>
    <Backdrop opacity={190} />
    <node name="talk" w={2000} h={1000}>
      <spine name="role1" />
      <spine name="role2" />
      <sprite src="ui/plot#dk_juqing_duihua" mode="sliced" {...BOX} />
      <Text
        name="words"
        size={sizes.large}
        w={BOX.w - 130}
        ay={1}
        y={BOX.y + 50}
        fit="wrap"
        align="left"
        use={Typewriter}
      />
      <sprite src="ui/plot#img_juqing_jiantou" x={BOX.w / 2 - 48} y={BOX.y - 46} />
      {[1, 2].flatMap(side => {
        // Side 1 is the left at -410 and side 2 the right at 410. The numbers end up in the node
        // names, so they match role1 and role2.
        const x = side === 1 ? -NAME_X : NAME_X
        return [
          <sprite
            name={`dk_jqdh_dibumz${side}`}
            src="ui/plot#dk_juqing_mingzi"
            mode="sliced"
            w={220}
            h={48}
            x={x}
            y={NAME_Y}
          />,
          <label
            name={`name${side}`}
            size={sizes.large}
            bold
            color={text.titleOnInk}
            w={190}
            h={40}
            x={x}
            y={NAME_Y + 2}
            fit="shrink"
          />,
        ]
      })}
    </node>
  </node>
)
