/*
 * Lays out one wish card for a list: a hero face with stars, a symbol in the corner and the shared
 * marks, sized to the card's 150 by 190.
 */
import { Num, Stars } from '#kit'
import { HeroFace } from '#modules/summon/pieces.tsx'
import { SummonWishSettingItem } from '#modules/summon/SummonWishSettingItem.ts'
import { Marks } from '#modules/summon/wish/pieces.tsx'

export default (
  <node w={150} h={190} use={SummonWishSettingItem}>
    <HeroFace />
    <Num name="symbol" ax={1} x={66} y={54} />
    <Stars y={-42} />
    {Marks({ w: 150, h: 190, lackY: -42 })}
  </node>
)
