import type { Sample } from '#src/dev/sample.ts'

const atStar = (starLv: number) => ({ roleId: 1001, heroId: 1001, lv: 30, realmLv: 2, starLv, spSkillId: 0 })
const player = { heroes: [1001] }

export default [
  { name: 'plain', event: 'HEROSTARUPTIP', payload: atStar(4), player },
  { name: 'skills', event: 'HEROSTARUPTIP', payload: atStar(7), player, after: (_root, wait) => wait(4) },
  { name: 'red', event: 'HEROSTARUPTIP', payload: atStar(8), player, after: (_root, wait) => wait(4) },
] satisfies Sample[]
