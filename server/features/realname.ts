import { defineFeature, Refusal, type Turn, text } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Shared {
    /** Years of age by account, where they were checked. Names and numbers are not kept. */
    ages?: Record<string, number>
  }
}

const UNKNOWN = 401
const TOO_YOUNG = 402
const NOT_NOW = 400

/** Accounts of this channel have to prove who they are. */
const CHECKED = /^taptap_/
/** Of accounts that nobody asks. */
const ADULT = 30

/** Friday, Saturday and Sunday, from eight to nine in the evening. */
const playDays = [5, 6, 0]
const PLAY_HOUR = 20

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2]
const CHECK_DIGITS = '10X98765432'

export default defineFeature({
  gateway: {
    13410({ openId }, ask, turn) {
      if (!openId) throw new Refusal('请先登录账号')
      const birth = birthOf(text(ask.idNum).toUpperCase())
      if (!/^[\p{Script=Han}·]{2,30}$/u.test(text(ask.name)) || !birth || birth.getTime() > turn.now) {
        throw new Refusal('姓名或身份证号码有误')
      }
      const age = yearsSince(birth, new Date(turn.now))
      turn.editShared().ages = { ...turn.shared.ages, [openId]: age }
      return { age }
    },
  },
})

/** The day of birth that an identity number holds; nothing where its form or its last digit is wrong. */
function birthOf(idNum: string): Date | undefined {
  const [, year = '', month = '', day = ''] = /^[1-9]\d{5}(\d{4})(\d\d)(\d\d)\d{3}[\dX]$/.exec(idNum) ?? []
  const sum = WEIGHTS.reduce((all, weight, i) => all + weight * Number(idNum[i]), 0)
  const birth = new Date(Number(year), Number(month) - 1, Number(day))
  const isDay = year !== '' && birth.getMonth() === Number(month) - 1 && birth.getDate() === Number(day)
  return isDay && CHECK_DIGITS[sum % 11] === idNum[17] ? birth : undefined
}

function yearsSince(birth: Date, now: Date): number {
  const years = now.getFullYear() - birth.getFullYear()
  const hadBirthday = new Date(now.getFullYear(), birth.getMonth(), birth.getDate()) <= now
  return hadBirthday ? years : years - 1
}

/** What the gateway tells of an account's age. */
export function identityOf(openId: string, turn: Turn): { realAuth: number; age: number } {
  const age = turn.shared.ages?.[openId]
  if (age !== undefined) return { realAuth: 1, age }
  return CHECKED.test(openId) ? { realAuth: 0, age: 0 } : { realAuth: 1, age: ADULT }
}

/** Fails where an account may not play now because of its age, or because nobody knows it. */
export function checkAge(openId: string, turn: Turn): void {
  const { realAuth, age } = identityOf(openId, turn)
  const now = new Date(turn.now)
  if (!realAuth) throw new Refusal('请先完成实名认证', UNKNOWN)
  if (age < 12) throw new Refusal('本游戏不为未满12周岁的玩家提供游戏服务！', TOO_YOUNG)
  if (age < 18 && !(playDays.includes(now.getDay()) && now.getHours() === PLAY_HOUR)) {
    throw new Refusal('未成年人仅可在周五、周六、周日和法定节假日20时至21时登录游戏', NOT_NOW)
  }
}
