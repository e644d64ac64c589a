import { DBMgr } from '#managers/DBMgr.ts'
import { isRenameFree, MAX_NAME_WIDTH, nameWidth, renamePrice } from '#modules/rename/rules.ts'
import { defineFeature, ensure, infoOf, pay, text } from '#server/kit.ts'

const MIN_LETTERS = 2
/** Control characters, and others that can't be seen. */
const INVISIBLE_CHARACTER = /\p{C}/u

export default defineFeature({
  messages: {
    11402(player, ask, turn) {
      const { info } = player
      const name = text(ask.name).trim()
      ensure([...name].length >= MIN_LETTERS && nameWidth(name) <= MAX_NAME_WIDTH, '名称长度为2~6个汉字')
      ensure(!INVISIBLE_CHARACTER.test(name), '名称含有不能使用的字符')
      const bearer = turn.roles(player.sId).find(role => infoOf(role).baseInfo.name === name)
      // Arena, competition and escort share these opponents.
      const isOpponents = Object.values(DBMgr.data.RobotRanksDB).some(robot => robot.name === name)
      // The first naming ends the opening story, and comes again with it if the player leaves before that is saved.
      const isFirstNaming = info.baseInfo.guidePlotNum === 0
      const isOwn = isFirstNaming && bearer?.uId === player.uId
      ensure(!isOpponents && (!bearer || isOwn), '这个名字已经有人使用了')
      if (!isFirstNaming) {
        if (!isRenameFree(info.changeNameNum)) pay(player, [renamePrice()])
        info.changeNameNum++
      }
      info.baseInfo.name = name
    },
  },
})
