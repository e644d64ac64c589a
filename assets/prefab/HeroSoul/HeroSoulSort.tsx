/*
 * Lays out the sort sheet: the sort key on the left, the direction on the right, and below them a
 * check for showing worn souls.
 */
import { Check, Line, Title } from '#kit'
import { HeroSoulSort } from '#modules/HeroSoul/HeroSoulSort.ts'
import { Column } from '#modules/HeroSoul/pieces.tsx'
import { FilterSheet, Option } from '#modules/HeroSoul/windowPieces.tsx'

/**
 * At 150 wide and centred on -82 and 82, the two columns of options keep 14 between them.
 */
const option = { w: 150, h: 48 }

/**
 * The contents run from y -40 down to -276, which fits the height of 320 when counted from the top
 * edge, not from the centre.
 */
export default (
  <FilterSheet use={HeroSoulSort} w={370} h={320}>
    <node name="sheet">
      <Title text="排序" y={-40} />
      <Line w={320} y={-68} />
      <Column name="keys" x={-82} y={-82} gap={8}>
        <Option name="quality" text="品质" {...option} />
        <Option name="lv" text="强化等级" {...option} />
        <Option name="time" text="获取顺序" {...option} />
      </Column>
      <Column name="orders" x={82} y={-82} gap={8}>
        <Option name="high_low" text="从高到低" {...option} />
        <Option name="low_high" text="从低到高" {...option} />
      </Column>
      <Check name="worn" mark="choosed" text="显示装配中神魂" x={-70} y={-276} />
    </node>
  </FilterSheet>
)
