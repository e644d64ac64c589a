import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

function openForHouyi(): void {
  SceneModel.panelheroid = 1001
  UIMgr.show(UIEnums.HEROEQUIP)
}

export default [
  { name: 'new' },
  { name: 'grown', player: { grown: true } },
  { name: 'shared', player: { grown: true }, open: openForHouyi },
] satisfies Sample[]
