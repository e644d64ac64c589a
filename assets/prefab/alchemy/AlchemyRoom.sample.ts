import { sendTouch } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const GENGJINLAN = 55605

export default [
  {
    name: 'choosing a herb',
    event: 'ALCHEMYROOM',
    payload: 1,
    player: { grown: true },
    after: addHerb,
    reads: { btnGray: '' },
  },
  {
    name: 'herb added',
    event: 'ALCHEMYROOM',
    payload: 1,
    player: { grown: true },
    async after(root, wait) {
      await addHerb(root, wait)
      MsgMgr.emit('MATERIALADDTIPCONFIRMTAP', { id: GENGJINLAN, selectCount: 1 })
      await wait(1)
    },
  },
  {
    name: 'failed',
    event: 'ALCHEMYROOM',
    payload: 4,
    player: { level: 30 },
    after: () => MsgMgr.emit('ALCHEMYFAIL'),
    reads: { btnRefine: '', btnGray: '炼制' },
  },
] satisfies Sample[]

async function addHerb(...[root, wait]: Parameters<NonNullable<Sample['after']>>): Promise<void> {
  sendTouch(root.need('materialNode/slot2/imgAdd'))
  await wait(1)
}
