/*
 * Asks whether to pay for the missing tickets, in two sentences that each have an icon and a
 * number set in the middle.
 */
import { sizes, text } from '#art/style.ts'
import { Question, Text } from '#kit'
import { BarCurrency } from '#modules/summon/pieces.tsx'
import { SummonSupplement } from '#modules/summon/SummonSupplement.ts'

/**
 * The pieces flow in a row that resizes, so a longer number pushes the words after it along and
 * the whole stays centred. The name prefixes the path of the number, as in owned/num1.
 */
const line = (name: string, y: number, before: string, icon: string, count: string, after: string) => (
  <node name={name} y={y} h={36} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
    <Text text={before} size={sizes.large} />
    <sprite src={`icon/${icon}_xiao`} />
    <Text name={count} size={sizes.large} bold color={text.warning} />
    <Text text={after} size={sizes.large} />
  </node>
)

export default (
  <Question use={SummonSupplement} ok="ok" cancel="cancel" closes>
    {line('owned', 46, '你只有', 'Item_5', 'num1', '枚求仙令，')}
    {line('price', -4, '是否花费', 'Item_4', 'num2', '补足并求仙？')}
    <node name="ziyuan" x={430} y={330}>
      {BarCurrency({ x: -92, icon: 'Item_4', names: ['icon1', 'lb_gold'] })}
      {BarCurrency({ x: 98, icon: 'Item_5', names: ['icon2', 'lb_ticket'] })}
    </node>
  </Question>
)
