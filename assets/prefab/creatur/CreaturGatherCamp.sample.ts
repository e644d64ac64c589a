import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { gatherAtHome } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'working',
    player,
    async open(wait) {
      await gatherAtHome(wait)
      UIMgr.dispatch(UIEnums.CREATURGATHERCAMP, 'CREATURGATHERCAMP', '')
    },
  },
  { name: 'empty', event: 'CREATURGATHERCAMP', payload: '' },
] satisfies Sample[]
