import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const openFor = (hero: number) => () => {
  SceneModel.panelheroid = hero
  UIMgr.show(UIEnums.HERO)
}

export default [
  { name: 'new' },
  { name: 'breakthrough', player: { heroLevel: 10, items: { 20500: 5 } } },
  { name: 'grown', player: { grown: true, team: [1001, 1002, 1003], stars: { 1001: 8 } } },
  { name: 'follower', player: { heroes: [1002] }, open: openFor(1002) },
  { name: 'full', player: { grown: true, heroLevel: 60 } },
] satisfies Sample[]
