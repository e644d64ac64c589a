/*
 * Drives the Penglai map into the states worth looking at: the map itself, the sheet of each kind
 * of event, the side windows and the finished run. The samples change the run held by
 * `PenglaiModel` and then call the screen's own handlers, so the change has to come first. Where
 * `reads` is given, it names texts by path and what they should say.
 */
import type { Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { EventKind } from '#modules/penglai/EventKind.ts'
import type { ExpeditionInfo } from '#modules/penglai/messages.ts'
import { PenglaiModel } from '#modules/penglai/PenglaiModel.ts'
import { Penglaixianjing } from '#modules/penglai/Penglaixianjing.ts'
import { eventOf, nodeAt } from '#modules/penglai/rules.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

const player = { checkpoint: 402, level: 25, heroLevel: 25, heroes: [1004, 1005, 1006, 1007] }

/**
 * Read from the model at each call, so a sample works on the run loaded for it. It counts on the
 * data being there already.
 */
const run = (): ExpeditionInfo => PenglaiModel.rspdInfoData!
const screen = (root: Node) => root.need('', Penglaixianjing)

/** Puts the piece beside the first node of a kind, as if it had come that far, and taps that node. */
const meet =
  (kind: number, isNear = true) =>
  async (root: Node, wait: Wait) => {
    const { expedition, updateNodeList } = run()
    // Nodes without an event are passed over by the `?.`. The run must hold a node of the wanted
    // kind, since `entry.id` below would throw without one.
    const entry = updateNodeList.find(one => one.id < 40_000 && eventOf(one)?.type === kind)!
    // Looks for a node that lists the target among its neighbours, so that the piece ends up one
    // step away from it.
    const neighbour = Object.values(DBMgr.data.ExpeditionNodeDB).find(({ adjacentId }) => adjacentId.includes(entry.id))
    // With `isNear` false the piece stays where the run put it, which is how the "far away" sample
    // taps a node out of reach.
    if (isNear && neighbour) expedition.nodeId = neighbour.id
    screen(root).mapNodeHandler(entry.id)
    await wait(1)
  }

/**
 * The keys become sample names and also pick the entry in `kindReads`, so the two must be spelt
 * alike. A kind without an entry there gets no `reads`.
 */
const kinds = {
  guards: EventKind.FIGHT,
  chest: EventKind.CHEST,
  story: EventKind.SPRING,
  tavern: EventKind.HIRE,
  altar: EventKind.STRENGTHEN,
  shop: EventKind.SHOP,
}

/** Prices and gains as `ExpeditionEventShopDB` and the drops have them. */
const kindReads: Record<string, Sample['reads']> = {
  chest: { 'baoxiang/info/items/0': '100' },
  shop: {
    'shop/info/item1/zhe': '7',
    'shop/info/item1/pulic_btn_yellow': /^105 *$/,
    'shop/info/item3/pulic_btn_yellow': /^120 *$/,
  },
}

export default [
  {
    name: 'map',
    player,
    // The wait lets the map settle. The timer pattern leaves the seconds open, since the clock
    // runs on meanwhile.
    after: (_root, wait) => wait(3),
    reads: { 'timer/timer': /^16:59:/, 'huobi/item1/num': '600', 'huobi/item2/num': '20' },
  },
  ...Object.entries(kinds).map(([name, kind]): Sample => ({ name, player, after: meet(kind), reads: kindReads[name] })),
  { name: 'far away', player, after: meet(EventKind.SHRINE, false) },
  { name: 'heroes', player, after: root => screen(root).heroListHandler() },
  {
    name: 'blessings',
    player,
    after(root) {
      // The list is a text of ids parted by commas; it is set before the handler opens the window
      // that shows it.
      run().expedition.strengthenIdList = '1,4,6'
      screen(root).qianghuaHandler()
    },
  },
  { name: 'no blessings', player, after: root => screen(root).qianghuaHandler() },
  {
    name: 'stamina',
    player,
    after: root => screen(root).buyEnergyHandler(),
    reads: { 'buyTip/labs/lab_2': '50', 'buyTip/lab_1': '剩余次数：2' },
  },
  {
    name: 'finished',
    player,
    after(root) {
      // The piece is moved first, then the view is drawn again from the changed run.
      run().expedition.nodeId = nodeAt(11, 7, 1)
      screen(root).updateView()
      MsgMgr.emit('UPDATEGOLD')
    },
    reads: { 'PenglaiFinishTip/lab_timer': /^16:59:/ },
  },
] satisfies Sample[]
