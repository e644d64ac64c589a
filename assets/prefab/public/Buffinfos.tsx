/*
 * Lays out a card with two like sections, one for harmful and one for helpful effects, on a
 * blocking background.
 */
import { sizes, text } from '#art/style.ts'
import { Heading, List, Slate, Small, Text, Title } from '#kit'
import { Buffinfos, ROW_HEIGHT } from '#modules/item/Buffinfos.ts'

const WIDTH = 340

/**
 * Each section yields a heading, an empty-state text and a list, named from the same stem: harms
 * gives harmsHeading, harmsNone and harms. In a row 340 wide, the icon runs from -168 to -124 and
 * the texts start at -112.
 */
const section = (name: string, heading: string) => [
  <Heading name={`${name}Heading`} on="ink" text={heading} w={WIDTH} />,
  <Small name={`${name}None`} on="ink" text="暂无" />,
  <List name={name} w={WIDTH} h={ROW_HEIGHT} gap={0}>
    <node w={WIDTH} h={ROW_HEIGHT}>
      <sprite name="icon" w={44} h={44} x={-146} />
      <Text name="name" bold color={text.titleOnInk} ax={0} x={-112} y={20} />
      <Small name="desc" on="ink" ax={0} x={-112} y={-14} w={280} h={42} align="left" fit="shrink" />
    </node>
  </List>,
]

export default (
  <node use={Buffinfos}>
    <node name="bg" w={2000} h={1000} blocks />
    <Slate name="card" w={WIDTH + 44} h={300}>
      <Title on="ink" size={sizes.large} />
      {section('harms', '当前减益效果')}
      {section('boons', '当前增益效果')}
    </Slate>
  </node>
)
