import { sendTouch } from '#engine'
import { GuildTask } from '#modules/Daily/GuildTask.ts'
import type { Sample } from '#src/dev/sample.ts'

const JUMP = 'prefab/Daily/DailyJUMP'
const record = (taskId: number, progress: number, state = false) => [taskId, { taskId, progress, state }]

export default [
  { name: 'daily', player: { checkpoint: 110 } },
  { name: 'achievements', event: JUMP, payload: 2, player: { checkpoint: 110, level: 8 } },
  {
    name: 'milestones',
    event: JUMP,
    payload: 2,
    after: root => sendTouch(root.need('chengjiu/jianli/HuoYueBaoXiang')),
  },
  {
    // the local server has no guilds, so the panel is given its data by hand
    name: 'guild',
    after(root) {
      const panel = root.need('xianmeng', GuildTask)
      const taskGuildMap = Object.fromEntries([
        record(21001, 1),
        record(21002, 1),
        record(22001, 240, true),
        record(22002, 240),
        record(22004, 240),
      ])
      panel.enabled = root.need('richang').active = false
      panel.node.active = true
      panel.updateView({ taskGuildMap, weekPoints: 240, totalPoints: 5180, guildMember: { position: 2 } })
    },
  },
] satisfies Sample[]
