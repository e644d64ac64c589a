/*
 * Shows a single soul card over a backdrop, without buttons.
 */
import { Backdrop } from '#kit'
import { SoulTip } from '#modules/HeroSoul/SoulTip.ts'
import { SoulCard } from '#modules/HeroSoul/windowPieces.tsx'

export default (
  <node use={SoulTip}>
    <Backdrop />
    <SoulCard name="info" />
  </node>
)
