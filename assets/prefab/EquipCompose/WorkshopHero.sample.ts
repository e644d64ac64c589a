/*
 * Opens the shard converter empty and then with heroes at full stars.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { WorkshopHero } from '#modules/EquipCompose/WorkshopHero.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty' },
  {
    name: 'full',
    player: { grown: true },
    after(root) {
      // The window offers surplus shards of heroes at full stars. It is already drawn by now, so
      // `updateView` must follow the change.
      for (const hero of Object.values(UserModel.instance.info.heroMap)) hero.starLv = DBMgr.getRoleStarMax(hero.roleId)
      root.get(WorkshopHero)?.updateView()
    },
  },
] satisfies Sample[]
