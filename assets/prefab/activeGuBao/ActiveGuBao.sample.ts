/*
 * Shows the artifact screen for a new player, a grown one, one about to break through, and one
 * with everything at its end. The costs are read in each case: a new player needs 5 and 800, the
 * grown one 45 and 7200, and at the end there is no cost.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Sets the level and the stars of three artifacts straight in the model, then sends the event. The
 * event has to come last, or the screen would be told of a change that isn't there yet.
 */
const atLevel = (level: number, star: number) => () => {
  UserModel.instance.activeGubaoLv = level
  for (const id of [1, 7, 8]) UserModel.instance.updateActiveGubaoMap({ id, star })
  MsgMgr.emit('ACTIVEGUBAOSTARUPFINISH')
}

export default [
  {
    name: 'new',
    player: { checkpoint: 610, items: { 33001: 40, 33003: 20 } },
    reads: {
      'panel/attrGroup/0': '生命+0 （+50）',
      'panel/attrGroup/1': '攻击+0 （+5）',
      'panel/cost/slots/0/needLbl': '5',
      'panel/cost/slots/1/needLbl': '800',
      'scrollView/view/content/2/fragment/proLbl': '20/50',
      'panel/lvLbl': '0级',
    },
  },
  {
    name: 'grown',
    player: { grown: true },
    reads: { 'panel/cost/slots/0/needLbl': '45', 'panel/cost/slots/1/needLbl': '7200' },
  },
  {
    name: 'break',
    player: { grown: true, items: { 232: 1 } },
    after: atLevel(9, 8),
    reads: { 'panel/cost/slots/0/needLbl': '4', 'panel/cost/slots/1/needLbl': '8000', 'panel/lvLbl': '9级' },
  },
  { name: 'full', player: { grown: true }, after: atLevel(40, 12), reads: { 'panel/cost': '' } },
] satisfies Sample[]
