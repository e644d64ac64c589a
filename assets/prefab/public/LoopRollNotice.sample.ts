/*
 * Shows the rolling notice with a short text, a long one, and together with other tips that may
 * appear at the same time.
 */
import { LoopRollNotice } from '#common/LoopRollNotice.ts'
import { make, type Node } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const short = '服务器将于<color=#ffd161>今晚十点</color>维护，请提前下线。'

/**
 * The notice has to be stored before init runs, since init is given no arguments and must find it
 * in UserModel. Both times derive from the current server time, so the notice has just begun. It
 * is always stored under id 1.
 */
function roll(content: string): (root: Node) => void {
  return root => {
    const startTime = UserModel.instance.servertime
    const notice = { id: 1, startTime, endTime: startTime + 60_000, intervalTime: 0, content }
    UserModel.instance.updateLoopNoticeMap(1, notice)
    root.need('', LoopRollNotice).init()
  }
}

export default [
  { name: 'short', after: roll(short) },
  { name: 'long', after: roll(short.repeat(8)) },
  {
    name: 'with whatever else goes by',
    after(root) {
      root.add(make({ tag: 'sprite', props: { src: 'imgs/shan' }, children: [] }), 0)
      roll(short.repeat(4))(root)
      TipMgr.showTip('仙玉不足')
      TipMgr.showTip('通关<color=#ffd161>第一章</color>后开启')
      // The sentence itself says what to look for: lines that wrap, stay inside the frame and do
      // not cover the tips above.
      TipMgr.showTip('很长的提示会分成几行，每一行都要看得清楚，不能超出边框，也不能和上面的提示重叠在一起。'.repeat(2))
      TipMgr.showTip('背包已满')
      // chatExtData is passed as JSON text, not as an object.
      TipMgr.paoma({ type: 2, chatExtData: JSON.stringify({ name1: '<b>道友</b>', rIdList: [1001, 1002] }) })
      TipMgr.fightUp(12_345, 1049)
    },
  },
] satisfies Sample[]
