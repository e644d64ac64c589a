/*
 * Checks the refining room at three moments: while a herb is being chosen, after it is added, and
 * after a failure. The first two share addHerb, which touches the third slot; the second goes on
 * to send the message that confirms the herb.
 */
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
    reads: {
      btnGray: '',
      sucessLbl: '49%',
      'elementNode/element0/count': '3 /5',
      'elementNode/element3/count': '6 /8',
      'itemIcon/ItemView/num': '2',
    },
  },
  {
    name: 'herb added',
    event: 'ALCHEMYROOM',
    payload: 1,
    player: { grown: true },
    // The slot has to be touched before the confirmation arrives, since the message names a herb
    // and an amount but no slot. One herb lifts element0 from 3 to 8 and the chance from 49% to
    // 65.4%.
    async after(root, wait) {
      await addHerb(root, wait)
      MsgMgr.emit('MATERIALADDTIPCONFIRMTAP', { id: GENGJINLAN, selectCount: 1 })
      await wait(1)
    },
    reads: {
      btnGray: '',
      sucessLbl: '65.4%',
      'elementNode/element0/count': '8 /5',
      'materialNode/slot0/item/count': '200 /2',
      'materialNode/slot2/item/count': '200 /1',
    },
  },
  {
    name: 'failed',
    event: 'ALCHEMYROOM',
    payload: 4,
    player: { level: 30 },
    // Sends the failure itself, so the result does not hang on the 56.2% chance.
    after: () => MsgMgr.emit('ALCHEMYFAIL'),
    reads: { btnRefine: '', btnGray: '炼制', sucessLbl: '56.2%' },
  },
] satisfies Sample[]

/**
 * Waits after the touch so that the room can react before the caller goes on.
 */
async function addHerb(...[root, wait]: Parameters<NonNullable<Sample['after']>>): Promise<void> {
  sendTouch(root.need('materialNode/slot2/imgAdd'))
  await wait(1)
}
