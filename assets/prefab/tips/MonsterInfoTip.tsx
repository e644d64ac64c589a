/*
 * Declares the tree for MonsterInfoTip from two parts: left is the panel about the monster, right
 * the window about its skills. The right one starts inactive and with no opacity, and comes first
 * among the two, so left is drawn over it where they overlap. Both start out at the same x.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, HEAD, Heading, Panel, Rich, Text } from '#kit'
import { MonsterInfoTip } from '#modules/tips/MonsterInfoTip.ts'

/**
 * Half the height, 295, is also the y of the right window's upper edge, which keeps both parts
 * level at the top.
 */
const SIZE = [430, 590] as const
/**
 * Width of the skill window. The headings inside take 380 of it, the text rt1 takes 350 and starts
 * at -175, so that it is centred too.
 */
const WIDTH = 430
/**
 * The masked picture behind the monster, with 20 free on either side of the 430 wide panel. The
 * spine is a sibling of it, not a child, so the mask doesn't cut the figure.
 */
const STAGE = { w: 390, h: 250 } as const

export default (
  <node use={MonsterInfoTip}>
    <Backdrop name="bg" />
    <sprite
      name="right"
      src="ui/public#dk_window"
      mode="sliced"
      w={WIDTH}
      h={300}
      ay={1}
      y={SIZE[1] / 2}
      opacity={0}
      active={false}
      blocks
    >
      <label text="技能信息" size={sizes.title} bold color={text.titleOnInk} y={-HEAD / 2} />
      <node name="scrollView" w={WIDTH - 20} ay={1} y={-HEAD} scroll={{ horizontal: false }}>
        <node name="view" w={WIDTH - 20} ay={1} mask>
          <node
            name="content"
            w={WIDTH - 20}
            ay={1}
            layout={{ kind: 'column', gap: 10, paddingTop: 12, paddingBottom: 20, resize: true }}
          >
            {['普通攻击', '主动技能', '被动'].map((words, k) => (
              <Heading name={`dk_common_tipsxbt${k + 1}`} text={words} w={WIDTH - 50} />
            ))}
            <Rich name="rt1" w={350} ax={0} x={-175} active={false} />
          </node>
        </node>
      </node>
    </sprite>
    <node name="left">
      <Panel title="" w={SIZE[0]} h={SIZE[1]} />
      <Text name="lab2" size={sizes.title} bold color={text.titleOnInk} w={300} h={40} y={270} fit="shrink" />
      <node y={112} {...STAGE} mask>
        <sprite src="imgs/shan" scale={0.4} y={10} />
      </node>
      <spine name="Mons_HuaShe" y={16} />
      <sprite name="icon_common_yaoshi" x={-174} y={212} />
      <sprite name="wz_common_yao" x={-140} y={212} />
      <sprite name="bq_buzhen_jinying" x={152} y={214} />
      <Text name="lab1" bold y={-32} />
      <Heading text="怪物介绍" w={380} y={-68} />
      <Text name="lab4" w={380} h={136} y={-156} align="left" valign="top" fit="shrink" />
      <Btn name="btn_common_xiao" text="技能查看" tone="blue" w={150} h={48} y={-258} />
      <Close of={SIZE} />
    </node>
  </node>
)
