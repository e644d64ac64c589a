/*
 * Opens the pool details with the first pool itself as payload, not its id. The headings read here
 * stand at even indexes, with one other entry between them, and their chances add up: 3 + 4 + 8 +
 * 20 + 65 = 100.
 */
import { newHeroPools } from '#assets/data/features/events/newHero.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'pool',
    event: 'NEWHEROACTYPOOLDETAILS',
    payload: newHeroPools[0]!,
    player: { grown: true },
    reads: {
      'scrollView/view/content/0/line/lb': '本期英雄与神兵 3.0%',
      'scrollView/view/content/2/line/lb': '其他奖励 4.0%',
      'scrollView/view/content/4/line/lb': '其他奖励 8.0%',
      'scrollView/view/content/6/line/lb': '其他奖励 20.0%',
      'scrollView/view/content/8/line/lb': '其他奖励 65.0%',
    },
  },
] satisfies Sample[]
