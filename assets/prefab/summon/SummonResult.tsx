/*
 * Lays out the result screen: a shared stage, three currency counters and two buttons. The
 * counters use names of their own, such as lb_txt01, so paths from other summoning screens don't
 * carry over.
 */
import { sizes } from '#art/style.ts'
import { Btn, Num, PriceNum } from '#kit'
import { BarCurrency, resultStage } from '#modules/summon/pieces.tsx'
import { SummonResult } from '#modules/summon/SummonResult.ts'

/**
 * The price in btn2 is anchored at its left edge, so longer numbers grow away from the ticket
 * icon.
 */
export default (
  <node use={SummonResult}>
    {resultStage()}
    <node name="ziyuan" x={340} y={330}>
      {BarCurrency({ x: -190, icon: 'Item_78', names: ['icon1', 'lb_txt01', 'btn_main_add1'] })}
      {BarCurrency({ x: 0, icon: 'Item_4', names: ['icon2', 'lb_txt02', 'btn_main_add2'] })}
      {BarCurrency({ x: 190, icon: 'Item_5', names: ['icon3', 'lb_txt03', 'btn_main_add3'] })}
    </node>
    <Btn name="btn1" text="确定" tone="green" w={226} h={64} y={-306} />
    <Btn name="btn2" w={280} h={64} x={150} y={-306}>
      <Num name="label" size={sizes.large} outline="#8a4f1c" y={2} />
      <sprite name="icon_juanzhou" x={34} y={2} />
      <PriceNum name="lb2" ax={0} x={56} y={2} />
    </Btn>
  </node>
)
