/*
 * Places two soul cards in one window, the worn one with buttons to take off and enhance, the
 * other with enhance, equip and replace. Button names restart at btn1 in both cards, so a lookup
 * has to go through info1 or info2.
 */
import { Btn } from '#kit'
import { HeroSoulTip } from '#modules/HeroSoul/HeroSoulTip.ts'
import { SoulCard } from '#modules/HeroSoul/windowPieces.tsx'

const button = { w: 136, h: 52 }

export default (
  <node use={HeroSoulTip}>
    <SoulCard name="info1" worn>
      <Btn name="btn1" text="卸下" tone="zi" {...button} />
      <Btn name="btn2" text="强化" {...button} />
    </SoulCard>
    <SoulCard name="info2">
      <Btn name="btn1" text="强化" tone="blue" {...button} />
      <Btn name="btn2" text="装配" {...button} />
      <Btn name="btn3" text="替换" {...button} />
    </SoulCard>
  </node>
)
