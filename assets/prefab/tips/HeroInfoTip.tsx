import type { NodeProps } from '#engine'
import { Backdrop, Close, Heading, Knob, Num, Panel, Text } from '#kit'
import { sizes, text } from '../../../src/art/style.ts'
import { HeroInfoTip } from '../../../src/modules/tips/HeroInfoTip.ts'

const SIZE = [500, 556] as const
const MIDDLE = 66

/** A fixed word and the value behind it. */
const value = (name: string, caption: string, x: number, y: number) => [
  <sprite src="ui/public#dk_common_tiaomu" mode="sliced" w={222} h={36} x={x} y={y} />,
  <Text text={caption} color={text.softOnPaper} ax={0} x={x - 98} y={y} />,
  <Text name={name} bold w={140} h={30} ax={1} x={x + 98} y={y} align="right" fit="shrink" />,
]

const level = <Num name="lv" size={sizes.body} x={26} y={-26} />
const icon = <sprite name="icon" />
const mask = { w: 76, h: 76, mask: { shape: 'ellipse' } } as const
const place = { w: 90, h: 90, button: true } as const

const Lock = (props: NodeProps) => (
  <node name="lock" {...props}>
    <sprite src="ui/public#img_common_suo" y={4} />
    <Num name="lv" y={-24} />
  </node>
)

export default (
  <node use={HeroInfoTip}>
    <Backdrop name="bg" />
    <node name="info" y={-MIDDLE}>
      <Panel title="英雄信息" w={SIZE[0]} h={SIZE[1]} y={MIDDLE} />
      <label name="name" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-126} y={258} />
      <node name="txs" ax={0} x={-126} y={216} layout={{ kind: 'row', gap: 8, resize: true }}>
        {[1, 2, 3].map(k => (
          <sprite name={`tx${k}`} src="ui/public#btn_common_neiqiehuan2" mode="sliced" w={76} h={30}>
            <label name="lb" size={sizes.small} color={text.onInk} w={66} h={26} fit="shrink" />
          </sprite>
        ))}
      </node>
      <Knob src="dk_dymj_ckxq" x={206} y={240} />
      {value('lb_att', '攻击', -114, 160)}
      {value('lb_life', '生命', 114, 160)}
      {value('lb_pDef', '物防', -114, 118)}
      {value('lb_mDef', '法防', 114, 118)}

      <Heading text="英雄技能" w={440} y={76} />
      <node name="skill1" y={10}>
        <node name="skill1" x={-140} {...place}>
          <node name="mask" {...mask}>
            {icon}
          </node>
          {level}
        </node>
        <node name="skill2" {...place}>
          <node name="mask" {...mask}>
            {icon}
          </node>
          <node name="lvNode">{level}</node>
          <Lock />
        </node>
        <node name="skill3" x={140} {...place}>
          <sprite name="talent" src="ui/public#dk_common_pinzhicheng" />
          {icon}
          <Knob src="dk_yxxq_jia" button={false} />
          <node name="lvNode">{level}</node>
          <Lock />
        </node>
      </node>

      <node name="shenbin" y={-64}>
        <Heading text="神兵技能" w={440} />
        <node name="skill2" y={-66} layout={{ kind: 'row', gap: 50, resize: true }}>
          {[1, 2, 3].map(k => (
            <node name={`skill${k}`} {...place}>
              <sprite name="mask" src="ui/public#dk_common_pinzhihui">
                <sprite name="icon" scale={0.8} />
                <sprite name="dk_common_tipsnk1" src="ui/public#dk_common_yuaniconmh">
                  <sprite src="ui/public#img_common_suo" />
                </sprite>
              </sprite>
            </node>
          ))}
        </node>
      </node>
      <Close of={SIZE} y={MIDDLE} />
    </node>
  </node>
)
