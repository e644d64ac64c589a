/*
 * Builds the equipment tab inside the shared growth window. The slots come from EQUIPMENT_SLOTS:
 * the list's order decides where a slot stands and which number its name carries, while its type
 * decides the picture. Below the ring, two buttons and two inactive notices use the same strip at
 * y -254.
 */
import { sizes, text } from '#art/style.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { Btn, ItemSlot, Line, RedDot, Text } from '#kit'
import { EQUIPMENT_SLOTS } from '#model/equipSlots.ts'
import { GrowthWindow, SideButton } from '#modules/hero/frame/pieces.tsx'
import { HeroEquip } from '#modules/hero/HeroEquip.ts'

/** The six places lie on a ring around the score. */
const RING = { y: 58, radius: 176 }
/**
 * Angles by slot index, counted anticlockwise from the right: the first pair lies at the top, the
 * second at the sides, the third at the bottom.
 */
const DEGREES = [120, 60, 180, 0, 240, 300]

/**
 * Returns the slot and its red dot as siblings, so they are reached as pos1 and red1 side by side.
 * Index 0 stands at 120 degrees: x = 176 * -0.5 = -88, y = 58 + 152.4, rounded to 210, and its dot
 * at (-50, 248).
 */
function position(type: number, index: number) {
  // An index past the sixth falls back to 0 degrees, the place of pos4.
  const angle = ((DEGREES[index] ?? 0) * Math.PI) / 180
  const [x, y] = [Math.round(RING.radius * Math.cos(angle)), Math.round(RING.y + RING.radius * Math.sin(angle))]
  return [
    <ItemSlot name={`pos${index + 1}`} x={x} y={y} button={{ zoom: 0.97 }}>
      <sprite name="imgEquip" src={`ui/hero#img_zhuangbei_buwei${type}`} opacity={110} />
      <sprite name="clock" src="ui/public#dk_common_suo1" w={38} h={38} y={10} />
      <Text on="ink" name="lb" size={sizes.small} y={-24} />
      <Text name="name" bold y={-60} />
    </ItemSlot>,
    <RedDot name={`red${index + 1}`} x={x + 38} y={y + 38} z={1} />,
  ]
}

/**
 * A notice that starts hidden because it lies across both buttons at the same height.
 */
const marker = (name: string, words: string) => (
  <Text name={name} text={words} size={sizes.large} color={text.softOnPaper} y={-254} active={false} />
)

export default (
  <GrowthWindow
    use={HeroEquip}
    tab={GrowthTab.EQUIPMENT}
    title="英雄装备"
    scene="imgs/bg_yxzb"
    buttons={[
      <SideButton name="btnCompose" src="ui/hero#btn_zhuangbei_hecheng" text="合成" />,
      <SideButton name="btnOrnament" src="ui/hero#btn_zhuangbei_peishi" text="佩饰" />,
    ]}
  >
    <sprite src="ui/hero#img_zhuangbei_huan" y={RING.y} />
    <Text text="装备评分：" color={text.softOnPaper} x={6} y={RING.y + 26} />
    <Text name="score" size={sizes.banner} bold color={text.titleOnPaper} y={RING.y - 16} />
    {EQUIPMENT_SLOTS.map(({ type }, index) => position(type, index))}
    <sprite name="selected" src="ui/hero#dk_yxxq_gouxuan" active={false} />
    <Line w={460} y={-196} />
    <Btn name="pulic_btn_green" text="一键卸载" tone="zi" w={190} x={-112} y={-254} />
    <Btn text="一键穿戴" w={190} x={112} y={-254}>
      <RedDot of={[190, 58]} />
    </Btn>
    {marker('cantup', '共享主力英雄的装备')}
    {marker('nofull', '成为主力才能穿戴装备')}
  </GrowthWindow>
)
