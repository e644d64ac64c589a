/*
 * Opens the task window on its different pages and checks their texts. The achievement pages are
 * reached through a jump event with payload 2, the guild page by tapping the third side button.
 * Guild progress is then handed straight to the panel, because the sample needs numbers that the
 * player has not earned.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { GuildTask } from '#modules/Daily/GuildTask.ts'
import { GUILD_PLAYER, inGuild, showWindow } from '#src/dev/guilds.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const JUMP = 'prefab/Daily/DailyJUMP'
/**
 * Gives a key and value pair for Object.fromEntries: record(21001, 1) becomes [21001, { taskId:
 * 21001, progress: 1, state: false }].
 */
const record = (taskId: number, progress: number, state = false) => [taskId, { taskId, progress, state }]

export default [
  {
    name: 'daily',
    player: { checkpoint: 110 },
    reads: {
      'richang/jianli/lb_1': '20',
      'richang/jianli/lb_5': '100',
      'richang/scrollVIew/view/content/"登录游戏"/lb_5': '1/1',
      'richang/scrollVIew/view/content/"登录游戏"/content/0/num': '15',
      'richang/scrollVIew/view/content/"登录游戏"/content/1/num': '20',
      'richang/scrollVIew/view/content/"挑战主线关卡3次"/lb_5': '0/3',
      'richang/scrollVIew/view/content/"挑战主线关卡3次"/content/1/num': '2000',
    },
  },
  {
    name: 'achievements',
    event: JUMP,
    payload: 2,
    player: { checkpoint: 110, level: 8 },
    reads: {
      'chengjiu/jianli/lb_1': '成就点:0/40',
      'chengjiu/scrollView/view/content/"踏遍山海"/lb_2': '通关主线1-5',
      'chengjiu/scrollView/view/content/"踏遍山海"/lb_5': '5/5',
      'chengjiu/scrollView/view/content/"踏遍山海"/content/0/num': '30',
      'chengjiu/scrollView/view/content/"群英荟萃"/lb_5': '3/5',
      'chengjiu/scrollView/view/content/"诚心求仙"/lb_5': '0/10',
    },
  },
  {
    name: 'milestones',
    event: JUMP,
    payload: 2,
    after: tapping('chengjiu/jianli/HuoYueBaoXiang'),
  },
  {
    // a new member has done nothing for his guild yet, so the panel is given a busy week by hand
    name: 'guild',
    player: GUILD_PLAYER,
    open: inGuild(showWindow(UIEnums.DAILY)),
    reads: {
      'xianmeng/reward/lb_1': '240',
      'xianmeng/reward/content/22001/lb_1': '100',
      'xianmeng/reward/content/22003/reward/ItemView/num': '300',
      'xianmeng/info/reward/lb_1': '5180',
      'xianmeng/info/lb_add': '1.2倍',
      'xianmeng/scrollView/view/content/"登录游戏"/content/1/num': '60',
      'xianmeng/scrollView/view/content/"领取挂机收益2次"/lb_2': '0/2',
    },
    async after(root, wait) {
      // The tap comes first so that the guild page is the one on show before its view is updated
      // by hand.
      await tapping('cebian/btn3')(root, wait)
      // 22001 and 22002 have the same progress and differ in state, so both looks of a reached
      // reward appear together.
      const taskGuildMap = Object.fromEntries([
        record(21001, 1),
        record(21002, 1),
        record(22001, 240, true),
        record(22002, 240),
        record(22004, 240),
      ])
      // The two point totals are the numbers that the reads above expect, 240 for the week and
      // 5180 overall; change them together.
      const week = { taskGuildMap, weekPoints: 240, totalPoints: 5180, guildMember: { position: 2 } }
      root.need('xianmeng', GuildTask).updateView(week)
    },
  },
] satisfies Sample[]
