/*
 * Opens the main screen for a new and a grown player, in the three parts of the city, and once
 * with everything switched on.
 */
import { Label, type Node, RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Returns a function so that it fits the after step; the event goes out when that step runs.
 */
const toCity = (side: string) => () => MsgMgr.emit('MAINUI', side)

/**
 * Maps the path of a rich text to the words it should show.
 */
const callouts = {
  'ui_left/btnTianDao/tip/label': '晋升可得<u>求仙令</u>',
  'ui_left/btnBoss/tip_reward/rt_1': '参与挑战即可获得奖励',
  'ui_left/btnYiShouLaiix/rankGroup/rt_rank': '第12名',
}

/** All offers, events and tips at once, which no server of today brings about. */
function showEverything(screen: Node): void {
  toCity('middle')()
  const groups = ['activitys', 'ui_left', 'topui/head/left', 'bottom/right'].map(path => screen.need(path))
  const tips = ['bg/yuan/GuixuTip', 'bg/zhong/name4/tips', 'bottom/right/btn_main_zandor/shUnlockTip']
  // Takes the groups and their direct children, since switching on a group leaves its hidden
  // children hidden. Deeper nodes keep their state unless named among the tips.
  const shown = [...groups, ...groups.flatMap(group => group.children), ...tips.map(path => screen.need(path))]
  // The two named buttons are actively switched off, not just left alone.
  for (const node of shown) node.active = !['btnpq', 'btnfast'].includes(node.name)
  for (const [path, words] of Object.entries(callouts)) {
    // Object.assign returns the component it changed, so the node can be taken from it in the same
    // step. Its parent is the bubble around the text and has to be shown as well.
    const { node } = Object.assign(screen.need(path, RichText), { text: words })
    if (node.parent) node.parent.active = true
  }
  screen.need('ui_left/btnNewHeroActy/timeLbl', Label).text = '03天12小时'
  // This button lies directly under bottom, outside the groups above, so it needs switching on by
  // itself.
  screen.need('bottom/limitGiftBtn').active = true
  screen.need('bottom/limitGiftBtn/timeLab', Label).text = '01:59:59'
  screen.need('bottom/limitGiftBtn/numLab', Label).text = '2'
}

export default [
  { name: 'newcomer', main: true },
  { name: 'grown', main: true, player: { grown: true } },
  { name: 'city', main: true, after: toCity('middle') },
  { name: 'west', main: true, player: { grown: true }, after: toCity('left') },
  { name: 'east', main: true, player: { grown: true }, after: toCity('right') },
  { name: 'everything', main: true, player: { grown: true }, after: showEverything },
] satisfies Sample[]
