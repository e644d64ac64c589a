import type { Sample } from '#src/dev/sample.ts'

const inOrder = (realmLv: number) => ({
  roleId: 1004,
  heroId: 1004,
  lv: 10 * realmLv,
  realmLv,
  starLv: 2,
  spSkillId: 0,
})

export default [
  { name: 'skill', event: 'HEROTUPOTIP', payload: inOrder(1), after: (_root, wait) => wait(2) },
  { name: 'plain', event: 'HEROTUPOTIP', payload: inOrder(3), after: (_root, wait) => wait(2) },
] satisfies Sample[]
