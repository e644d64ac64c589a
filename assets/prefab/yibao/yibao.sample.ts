import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { refineTo, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty' },
  { name: 'new', player: { team: [1001, 1002, 1003], stars: { 1001: 5 } } },
  { name: 'grown', player: smith },
  {
    name: 'full',
    player: smith,
    async after(_root, wait) {
      await refineTo(6, wait)
      MsgMgr.emit('YIBAOUPDATE')
    },
  },
] satisfies Sample[]
