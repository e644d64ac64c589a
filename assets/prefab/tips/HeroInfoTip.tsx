/*
 * Declares the tree for HeroInfoTip, one panel with the hero's name, tags and four values on the
 * left and two groups of skills on the right. Small builders and shared elements give the slots
 * the same measures. The slots are told apart by their path, since names such as skill1, lv and
 * name occur several times.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Close, Heading, Knob, Line, Num, Panel, Text } from '#kit'
import { HeroInfoTip } from '#modules/tips/HeroInfoTip.ts'

/**
 * With MIDDLE the panel reaches from 195 - 460 = -265 to 655 across and from 145 - 210 = -65 to
 * 355 upwards, in the coordinates of info. The node info is shifted by the opposite of MIDDLE, so
 * the panel still stands centred on the root.
 */
const SIZE = [920, 420] as const
/** Its middle. The hero stands on the left, what he can do on the right. */
const MIDDLE = { x: 195, y: 145 } as const
/**
 * Where both skill groups are centred. A heading 410 wide reaches from 220 to 630 here, between
 * the dividing line at 195 and the panel's edge at 655.
 */
const SKILLS = 425
/**
 * Width of a value row and of the skill headings. A row's ground is centred at -40 and so reaches
 * from -245 to 165; caption and value each keep 20 from its ends, at -225 and 145.
 */
const COLUMN = 410

/**
 * Pairs of node name and caption, top row first. The rows stand 52 apart, at 146, 94, 42 and -10.
 */
const values = [
  ['lb_att', '攻击'],
  ['lb_life', '生命'],
  ['lb_pDef', '物防'],
  ['lb_mDef', '法防'],
] as const

/** A fixed word and the value behind it. */
const value = (label: string, caption: string, y: number) => [
  <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={COLUMN} h={46} x={-40} y={y} />,
  <Text text={caption} size={sizes.large} color={text.softOnPaper} ax={0} x={-COLUMN / 2 - 20} y={y} />,
  <Text
    name={label}
    size={sizes.large}
    bold
    w={260}
    h={36}
    ax={1}
    x={COLUMN / 2 - 60}
    y={y}
    align="right"
    fit="shrink"
  />,
]

/**
 * The elements from here to lock are put into several slots, so a change to one of them shows in
 * every slot that uses it.
 */
const level = <Num name="lv" size={sizes.large} x={28} y={-26} />
const icon = <sprite name="icon" />
const mask = { w: 76, h: 76, mask: { shape: 'ellipse' } } as const
/**
 * The slots of the upper group stand 138 apart, which is this width of 90 plus 48. The lower group
 * gets the same distance from its row's gap of 48.
 */
const place = { w: 90, h: 90, button: true } as const
/**
 * At most 134 wide, just under the 138 between two slots, so that neighbouring names don't run
 * into each other. Longer ones shrink.
 */
const name = <Text name="name" color={text.softOnPaper} y={-62} w={134} h={28} fit="shrink" />

/** On the lower edge, so that the skill's sign can be read above it. */
const lock = (
  <node name="lock" y={-30}>
    <sprite src="ui/public#dk_purse" mode="sliced" w={82} h={26} />
    <sprite src="ui/public#img_common_suo" w={20} h={20} x={-24} />
    <Num name="lv" size={sizes.small} x={10} />
  </node>
)

/**
 * The upper group and its first slot are both called skill1, so the second slot's lock is found at
 * info/skill1/skill2/lock. The lower group has slots skill1 to skill3 inside a node named skill2,
 * under shenbin.
 */
export default (
  <node use={HeroInfoTip}>
    <Backdrop name="bg" />
    <node name="info" x={-MIDDLE.x} y={-MIDDLE.y}>
      <Panel title="英雄信息" w={SIZE[0]} h={SIZE[1]} {...MIDDLE} />
      <Line w={320} {...MIDDLE} y={MIDDLE.y - 25} angle={90} />
      <Text
        name="name"
        size={sizes.title}
        bold
        color={text.titleOnPaper}
        align="left"
        w={236}
        h={40}
        ax={0}
        x={-118}
        y={262}
        fit="shrink"
      />
      <node name="txs" ax={0} x={-118} y={212} layout={{ kind: 'row', gap: 6, resize: true }}>
        {[1, 2, 3].map(k => (
          <sprite name={`tx${k}`} src="ui/hero#dk_yxxq_biaoqian" mode="sliced" w={92} h={30}>
            <label name="lb" size={sizes.body} color={text.onInk} w={82} h={30} fit="shrink" />
          </sprite>
        ))}
      </node>
      <Knob src="dk_dymj_ckxq" x={148} y={262} />
      {values.map(([label, caption], k) => value(label, caption, 146 - 52 * k))}

      <node name="skill1" x={SKILLS} y={215}>
        <Heading text="英雄技能" w={COLUMN} y={68} />
        <node name="skill1" x={-138} {...place}>
          <node name="mask" {...mask}>
            {icon}
          </node>
          {level}
          {name}
        </node>
        <node name="skill2" {...place}>
          <node name="mask" {...mask}>
            {icon}
          </node>
          <node name="lvNode">{level}</node>
          {lock}
          {name}
        </node>
        <node name="skill3" x={138} {...place}>
          <sprite name="talent" src="ui/public#dk_common_pinzhicheng" />
          {icon}
          <Knob src="dk_yxxq_jia" button={false} />
          <node name="lvNode">{level}</node>
          {lock}
          {name}
        </node>
      </node>

      <node name="shenbin" x={SKILLS} y={44}>
        <Heading text="神兵技能" w={COLUMN} y={68} />
        <node name="skill2" layout={{ kind: 'row', gap: 48, resize: true }}>
          {[1, 2, 3].map(k => (
            <node name={`skill${k}`} {...place}>
              <sprite name="mask" src="ui/public#dk_common_pinzhihui">
                <sprite name="icon" scale={0.8} />
                <sprite name="dk_common_tipsnk1" src="ui/public#dk_common_yuaniconmh">
                  <sprite src="ui/public#img_common_suo" />
                </sprite>
              </sprite>
              {name}
            </node>
          ))}
        </node>
      </node>
      <Close of={SIZE} {...MIDDLE} />
    </node>
  </node>
)
