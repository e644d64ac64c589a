/*
 * Lays out the 1280 by 720 story screen as one tree that holds the parts for the different kinds
 * of plot step side by side: talk with choices, narrator, black card, summoning and two speech
 * bubbles. Plot drives the root, while Narrator and StagedSummon are attached to their own
 * subtrees. Nodes are found by slash-separated name paths, so names are part of the contract, and
 * repeated ones such as img and choice are told apart by their parent.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, FILL, Num, Plate, Text } from '#kit'
import { Narrator } from '#modules/plot/Narrator.ts'
import { Plot } from '#modules/plot/Plot.ts'
import { SCREEN, Talk } from '#modules/plot/pieces.tsx'
import { StagedSummon } from '#modules/plot/StagedSummon.ts'

/**
 * Shared by auto and pass. With a width of 112 and a right margin of 44, pass reaches 156 from the
 * edge; auto starts at 170, which leaves a gap of 14. Widening the buttons means moving auto too.
 */
const CORNER_BUTTON = { tone: 'zi', w: 112, h: 48, size: sizes.body } as const
const BUBBLE = { src: 'ui/plot#dk_juqing_duihua', mode: 'sliced', w: 620 } as const

/**
 * In bubble1, 280 * place - 420 puts the two answers at -140 and 140. Buttons 250 wide then leave
 * 30 between them and stay inside the 620 bubble. The lb1 and lb2 texts are siblings of the
 * buttons, not children, so moving or hiding a button leaves its text behind.
 */
export default (
  <node w={1280} h={720} widget={FILL} use={Plot}>
    <node name="bg" {...SCREEN} blocks />
    <sprite name="blackBg" src="ui/plot#white" {...SCREEN} color="#000000" opacity={90} />
    <Talk>
      <node name="choice">
        <node name="choice" y={-40} layout={{ kind: 'column', gap: 22, resize: true }}>
          <Btn label="label" text="" tone="green" w={560} h={70} />
        </node>
      </node>
    </Talk>
    <node name="narrator" use={Narrator}>
      <sprite src="ui/plot#white" {...SCREEN} color="#000000" />
      <sprite name="img" />
      <Plate name="talk" w={1240} h={112}>
        <Text name="label" on="ink" size={sizes.large} w={900} h={100} fit="shrink" />
      </Plate>
    </node>
    <spine name="img" />
    <node name="black">
      <sprite name="card" src="ui/plot#white" {...SCREEN} />
      <label name="label" size={sizes.title} color={text.onInk} w={900} fit="wrap" />
    </node>
    <node name="zayan">
      <spine name="JuQingZhengYan" />
    </node>
    <node name="chouka" use={StagedSummon}>
      <sprite src="imgs/plot_altar" />
      <node name="start">
        <Btn name="btn" text="焚香求仙" w={240} h={70} y={-250} />
      </node>
      <node name="show">
        <spine src="effect/plot_halo" animation="loop" loop y={40} />
        <sprite name="hero" y={50} />
        <Num name="label" size={40} color={text.titleOnInk} y={-250} />
        <sprite name="white" src="ui/plot#white" {...SCREEN} />
      </node>
    </node>
    <sprite name="bubble" {...BUBBLE} h={170}>
      <Text name="lb" size={sizes.large} w={540} h={130} fit="shrink" />
    </sprite>
    <sprite name="bubble1" {...BUBBLE} h={260}>
      <Text name="lb" size={sizes.large} w={540} h={120} y={44} fit="shrink" />
      {[1, 2].map(place => [
        <Btn name={`btn${place}`} tone={place === 1 ? 'yellow' : 'blue'} w={250} x={280 * place - 420} y={-72} />,
        <Num name={`lb${place}`} size={sizes.body} w={220} h={40} x={280 * place - 420} y={-70} fit="shrink" />,
      ])}
    </sprite>
    <node name="main">
      <Btn name="btn" text="启程" w={240} h={70} y={-220} />
    </node>
    <node name="videoplayer" />
    <node name="narrator1" />
    <Btn name="auto" text="自动" {...CORNER_BUTTON} widget={{ right: 170, top: 22 }}>
      <sprite name="on" src="ui/public#img_common_gou" x={46} y={14} />
    </Btn>
    <Btn name="pass" text="跳过" {...CORNER_BUTTON} widget={{ right: 44, top: 22 }} />
  </node>
)
