/*
 * Opens the guild boss screen in a running duel in three states: before a fight, after one, and on
 * the second tab. The fight is played through two requests, so the expected ranks and points come
 * from replies rather than from values set by hand.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { level: 30, checkpoint: 601 }
const show = () => UIMgr.show(UIEnums.GUILDBOSS)
const copyId = 55301
/**
 * Requests are nested because the second, which reports the damage, must wait for the reply to the
 * first; the screen is shown last. In the samples the guild's points go from 184 to 231, a gain of
 * 47 for 47,000 damage, and 47 of 231 is the 20% share.
 */
const fight = () =>
  Http.send(12525, { copyId }, () => Http.send(12526, { copyEndInfo: { copyId, damage: 47_000 } }, show))

export default [
  {
    name: 'fighting',
    player,
    open: inDuel('fighting', show),
    reads: {
      'guildRank/points': '184',
      'left/top/0/place': '1',
      'tabs/scrollView/view/content/0/time': /^11:59:/,
      'left/drops/1/num': '50',
      'guildRank/rank': '4',
      'guildRank/rewards': '150 30',
      'btns/times': '剩余次数:  2',
      'btns/btnOpen': '',
      'btns/cost': '',
    },
  },
  {
    name: 'fought',
    player,
    async open(wait) {
      await inDuel('fighting', fight)(wait)
      // Gives the screen one more wait after the duel setup has finished, before the texts are
      // read.
      await wait(1)
    },
    reads: {
      'btns/btnOpen': '',
      'left/own': '我的排名 1 4.7万',
      'left/top/0/damage': '4.7万',
      'guildRank/points': '231',
      'guildRank/share': '47（20%）',
      'btns/times': '剩余次数:  1',
      'btns/fast': '按最高伤害4.7万结算',
    },
  },
  {
    name: 'to be opened',
    player,
    open: inDuel('fighting', show),
    async after(_, wait) {
      // Switches tabs by emitting the event with a zero-based index, so 1 is the second tab, then
      // waits before the texts are read.
      MsgMgr.emit('GUILDBOSSTABHANDLE', { index: 1 })
      await wait(1)
    },
    reads: { 'btns/btnChallenge': '', 'btns/cost': '200', 'btns/times': '', 'left/drops': '2 100' },
  },
] satisfies Sample[]
