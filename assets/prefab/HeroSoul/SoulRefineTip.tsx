/*
 * Lays out the choice after refining: two equal panels side by side, the current sub-attributes
 * left and the refined ones right, with one selection frame and a button to confirm. A tap picks a
 * panel, and the text below warns that the other set is discarded.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Line, Paper, Text, Title } from '#kit'
import { AttributeRow, Column } from '#modules/HeroSoul/pieces.tsx'
import { SoulRefineTip } from '#modules/HeroSoul/SoulRefineTip.ts'

/**
 * The selection frame derives its size from this too, so it follows when the panels change.
 */
const PANEL = { w: 400, h: 320, y: 20 }

const panel = (name: string, title: string, x: number) => (
  <Paper name={name} x={x} {...PANEL}>
    <Title text={title} y={116} />
    <Line w={340} y={84} />
    <Column name="subs" y={70}>
      <AttributeRow w={310} h={50} />
    </Column>
  </Paper>
)

/**
 * The frame starts hidden and is 16 larger than a panel, showing 8 on all sides. Its arrows at
 * -225 and 225 lie just beyond its half width of 208.
 */
export default (
  <node use={SoulRefineTip}>
    <Backdrop />
    {/* it opens over a bright window */}
    <Backdrop name="shade" blocks={false} />
    <Title on="ink" text="请选择需要的属性" size={sizes.banner} y={250} />
    {panel('info1', '当前属性', -260)}
    {panel('info2', '洗练后', 260)}
    <sprite
      name="dk_shenhun_xilianxuanze"
      src="ui/HeroSoul#dk_shenhun_xilianxuanze"
      mode="sliced"
      w={PANEL.w + 16}
      h={PANEL.h + 16}
      active={false}
    >
      <sprite name="jian1" src="ui/public#icon_common_jiantou" x={-225} />
      <sprite name="jian2" src="ui/public#icon_common_jiantou" x={225} scaleX={-1} />
    </sprite>
    <Text on="ink" text="点选其中一组，未选中的一组将被舍弃" y={-180} />
    <Btn name="btn1" text="确定" w={200} y={-246} />
  </node>
)
