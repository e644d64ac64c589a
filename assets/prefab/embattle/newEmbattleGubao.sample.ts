/*
 * Opens the treasure picker and checks one skill text, finding its row by the treasure's name.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'single',
    player: { grown: true },
    event: 'NEWEMBATTLEGUBAO',
    payload: { gubaoId: 2, isMultiType: false },
    reads: {
      'ScrollView/view/content/"海晏河清"/scrollView': '为全体同伴恢复全队攻击力70%的生命，并解除其身上2个减益。',
    },
  },
] satisfies Sample[]
