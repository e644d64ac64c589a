import type { Sample } from '#src/dev/sample.ts'

const hero = { roleId: 1004, heroId: 1004, lv: 35, realmLv: 3, starLv: 5, spSkillId: 0 }

export default [{ name: 'grown', event: 'HEROATTS', payload: hero, player: { grown: true } }] satisfies Sample[]
