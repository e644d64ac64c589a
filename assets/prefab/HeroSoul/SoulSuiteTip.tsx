/*
 * Lays out a small slate with a suite's badge, name and effect.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Rich, Slate, Text } from '#kit'
import { SuiteBadge } from '#modules/HeroSoul/pieces.tsx'
import { SoulSuiteTip } from '#modules/HeroSoul/SoulSuiteTip.ts'

/**
 * The slate is anchored at its bottom edge, so inner heights run from 0 to 150. The effect text
 * starts at 94 and takes at most 84, ending at 10.
 */
export default (
  <node use={SoulSuiteTip}>
    <Backdrop opacity={120} />
    <Slate name="info" w={480} h={150} ay={0} color="#857e77">
      <SuiteBadge size={92} x={-172} y={75} />
      <Text name="name" size={sizes.large} bold ax={0} x={-112} y={116} />
      <Rich on="ink" name="effect" w={330} maxHeight={84} size={sizes.small} lineHeight={25} ay={1} x={53} y={94} />
    </Slate>
  </node>
)
