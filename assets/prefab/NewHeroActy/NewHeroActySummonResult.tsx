/*
 * Lays out the summon result: the shared result stage, three purses and the buttons below. The
 * stage comes first, so the purses and buttons stay in front of it.
 */
import { Btn } from '#kit'
import { NewHeroActySummonResult } from '#modules/NewHeroActy/NewHeroActySummonResult.ts'
import { EventPurses, PricedButton } from '#modules/NewHeroActy/pieces.tsx'
import { resultStage } from '#modules/summon/pieces.tsx'

const BUTTONS_Y = -302

/**
 * btnOne and btnTen have the same place, so just one of them can be of use at a time.
 */
export default (
  <node use={NewHeroActySummonResult}>
    {resultStage()}
    <EventPurses count={3} />
    <Btn name="btnConfirm" text="确定" tone="green" w={226} h={64} y={BUTTONS_Y} />
    <PricedButton name="btnOne" text="搜神一次" x={150} y={BUTTONS_Y} />
    <PricedButton name="btnTen" text="搜神十次" x={150} y={BUTTONS_Y} />
  </node>
)
