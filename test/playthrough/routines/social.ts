/*
 * Covers chat, mail, a change of portrait and friends. Each entry opens its own screen from the
 * main one and taps through it, with no state shared between them.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enter, goTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { cellsOf, main } from '../screen.ts'

const { CHAT, FRIEND, MAILBOX, MYINFO, MYORNAMENTCHANGE: WARDROBE } = UIEnums

export default {
  chat: {
    needs: [Feature.CHAT],
    sends: [12702],
    async play() {
      await goTo('city')
      await tap(main('chat/chats'))
      // Sends an emoticon rather than typed text, then closes the chat.
      await tapIn(CHAT, 'shurukuang/face', 'faces/face1/scrollview/view/content/icon_bq1', 'btn_liaotian_guanbi')
    },
  },
  mail: {
    needs: [Feature.MAIL],
    sends: [11005],
    async play() {
      await enter('topui/head/left/btn_main_youxiang')
      await tapIn(MAILBOX, 'bg/neirong/fujian/lingqu')
    },
  },
  'another portrait': {
    needs: [],
    sends: [11404],
    async play() {
      await enter('topui/head/touXiang')
      await tapIn(MYINFO, 'wanwanjiaxinxi/mingpian/btn_wanjiaxinxi_txsz')
      // Index 1 is the second portrait in the wardrobe, looked up once its list is there.
      await tap(() => cellsOf(`${WARDROBE}:head`)[1], `${WARDROBE}:right/btnUse`)
    },
  },
  friends: {
    needs: [Feature.FRIENDS],
    sends: [12408, 12404],
    async play() {
      await enter('topui/head/left/btn_main_haoyou')
      // Requests go out from the second side tab first. Then the first tab is opened for the
      // button there.
      await tapIn(FRIEND, 'cebian/cebian2', 'tuijian/pulic_btn_yellow', 'cebian/cebian1', 'haoyou/pulic_btn_yellow')
    },
  },
} satisfies Routines
