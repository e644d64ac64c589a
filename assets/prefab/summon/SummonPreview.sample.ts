/*
 * Checks the chance shown for the first, third and fifth tiers.
 */
import type { Sample } from '#src/dev/sample.ts'

const tier = (place: number) => `scrollView/view/content/${place}/line/chance`

export default [{ name: 'plain', reads: { [tier(0)]: '5%', [tier(2)]: '27%', [tier(4)]: '68%' } }] satisfies Sample[]
