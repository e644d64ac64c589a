import type { Sample } from '#src/dev/sample.ts'
import { leader, soulCase, tapping } from '#src/dev/souls.ts'

export default [
  soulCase(
    'chosen',
    'HEROSOULONEFIRMUP',
    () => ({ roleId: leader(), fight: 0 }),
    (root, wait) => tapping('')(root.need('levels').children[2]!, wait),
  ),
] satisfies Sample[]
