/*
 * Shows one tutorial step per case by emitting a guide message at the sheet. `step` builds the
 * message, `on` moves the sheet into the running main screen and then calls the case's function,
 * and `force` joins the two for the many `FORCE_GUIDE` cases. The touches in `warning` and `skip`
 * follow the emit, because they go to the background of the guide.
 */
import { type Node, sendTouch, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { GuideStep, StepRow } from '#managers/guide/steps.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { guideHost } from '#src/dev/guides.tsx'
import type { Sample } from '#src/dev/sample.ts'

const words = '点击<color=#b9422f>出发</color>，前往下一关。'
const long = '山海之间有异兽，其状如牛，苍身而无角，一足，出入水则必风雨，其光如日月，其声如雷。'.repeat(2)

/**
 * Defaults come first and `data` is spread last, so a case names only what differs: `{ fun: 1 }`
 * leaves `id`, `group`, the words and the path as they are. The node is looked up at the call, so
 * the sheet must already be built.
 */
const step = (root: Node, path: string, data: Partial<StepRow>): GuideStep => ({
  node: root.need(path),
  data: { id: 1, group: 1, fun: 2, lb: words, funparams: [path], ...data },
})

/** Opens the sheet as a window of the main screen and shows something of the tutorial on it. */
const on = (name: string, show: (root: Node) => void): Sample => ({
  name,
  after(root) {
    // The sheet gets the host's `pop` node as its parent, and the stage is then advanced twice, so
    // `show` sees the sheet after two updates in its new place.
    guideHost().need('pop').add(root)
    stage.step()
    stage.step()
    show(root)
  },
})

/**
 * `more` runs when the case is shown and its result is spread last, so it can replace the node
 * found by `path`. The drag case uses this to point at the first hero and to add `node2` as the
 * goal.
 */
const force = (
  name: string,
  path: string,
  data: Partial<StepRow> = {},
  more: (root: Node) => Partial<GuideStep> = () => ({}),
) => on(name, root => MsgMgr.emit('FORCE_GUIDE', { ...step(root, path, data), ...more(root) }))

export default [
  force('button', 'btn_go'),
  force('clear', 'btn_go', { fun: 1 }),
  force('anywhere', 'items', { fun: 4, lb: long }),
  force('lower right edge', 'btn_edge', { lb: long }),
  force('upper right edge', 'btn_top', { lb: long }),
  on('row out of sight', root => {
    // Takes the last row the list has made. With no rows, `at(-1)` is undefined and nothing is
    // emitted.
    const row = root.need('list/view/content').children.at(-1)
    if (row) MsgMgr.emit('FORCE_GUIDE', { ...step(root, 'btn_go', {}), node: row })
  }),
  force('drag', 'heroes', { fun: 6, lb: '把英雄拖到<color=#b9422f>上阵位</color>。' }, root => ({
    node: root.need('heroes').children[0] ?? root,
    node2: root.need('slots/slot2'),
  })),
  on('warning', root => {
    MsgMgr.emit('FORCE_GUIDE', step(root, 'btn_go', {}))
    sendTouch(stage.root.need('Canvas/MainUI/guide/blackBg'))
  }),
  on('skip', root => {
    MsgMgr.emit('FORCE_GUIDE', step(root, 'btn_go', {}))
    for (let k = 0; k < 8; k++) sendTouch(stage.root.need('Canvas/MainUI/guide/blackBg'))
  }),
  on('ring with words', root => MsgMgr.emit('UNFORCE_GUIDE', step(root, 'btn_go', { fun: 5 }))),
  on('ring', root => MsgMgr.emit('UNFORCE_GUIDE', step(root, 'btn_go', { fun: 3 }))),
  on('frame', root =>
    MsgMgr.emit(
      'RECTGUIDE',
      step(root, 'heroes', { funparams: ['340', '120', '0', '0', 'heroes'], coordinates: [0, -160], lb: long }),
    ),
  ),
  on('skill', root => MsgMgr.emit('SPSKILLGUIDE', step(root, 'heroes', { funparams: ['5000', '9999'], lb: words }))),
  on('first fight', root => MsgMgr.emit('PREFACEGUIDE', { node: root.need('btn_go'), lb: words })),
  on('power', () => TipMgr.fightUp(12_345, 1049)),
] satisfies Sample[]
