/*
 * Opens the level choice for the leading hero, taps one level and lists the texts expected
 * afterwards.
 */
import { reading, type Sample } from '#src/dev/sample.ts'
import { leader, soulCase } from '#src/dev/souls.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * The choices run from +6 at index 0 to +15 at index 3; the tap on index 2 is what makes both
 * hints speak of level 12.
 */
export default [
  reading(
    {
      'levels/0/lb': '+6',
      'levels/3/lb': '+15',
      'hints/gained': '强化到12级，将新增1条副属性',
      'hints/enhanced': '强化到12级，副属性将强化12次',
    },
    soulCase(
      'chosen',
      'HEROSOULONEFIRMUP',
      () => ({ roleId: leader(), fight: 0 }),
      (root, wait) => tapping('')(root.need('levels').children[2]!, wait),
    ),
  ),
] satisfies Sample[]
