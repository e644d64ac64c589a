import { game_error } from '#common/error.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Reply, ReplyData } from '#koru/net/protocol.ts'
import { Ret } from '#koru/net/Ret.ts'
import { currentReason, Reason } from '#koru/net/reasons.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { EmbattleModel } from '#modules/embattle/EmbattleModel.ts'
import type { AscentPayload } from '#modules/xunxian/events.ts'
import { GameTool } from '#utils/GameTool.ts'
import { DBMgr } from '../DBMgr.ts'
import { TipMgr } from '../TipMgr.ts'

declare module '#types' {
  interface Events {
    ENDGAME: []
    KUNLUNASIMMORTAL: [payload?: AscentPayload]
    KUNLUNSHOWNODE: []
    CHAOSLABYRINTHFAIL: []
    CRUSHNOTENOUGH: []
    CREATURGATHERCB: []
    /** The server refuses the fight. */
    GAMEERROR: [reply?: Reply]
    NEWEMBATTLE_HIDE: []
    UPDATEAUCTIONVIEW: [open: boolean]
    STOREACTIVITYCHAGE: []
  }
}

/** Tells the player why a request failed, and brings the screens back to where play can go on. */
export function tellFailure(reply: Reply): void {
  const { ret, message } = reply.data
  // Only a login can fail this early, while the texts are still on their way. The notice of a ban brings its own.
  if (!DBMgr.inited && ret !== Ret.BANNED) {
    TipMgr.showTip(message)
    return
  }
  afterFailure[reply.msgHead.id]?.()
  const rule = rules[ret]
  const language = game_error[ret]
  if (rule) rule(reply)
  else if (language === undefined) TipMgr.showTip(message)
  else TipMgr.langTip(language)
  // without a session, no window can ask for anything
  if (ret !== Ret.NO_SESSION) tellOutdated()
  if (ret === Ret.LOGGED_IN_ELSEWHERE) GameTool.changeServer()
}

/** The same for one message of a merged request, where only the loss of the guild has a rule, and none in a post. */
export function tellMergedFailure({ ret, message }: ReplyData, isPost: boolean): void {
  if (ret === Ret.NO_GUILD && !isPost) tellNoGuild()
  else TipMgr.showTip(message)
  tellOutdated()
}

/** A window offers only what is possible, so what is refused shows that another was faster. */
function tellOutdated(): void {
  if (currentReason() === Reason.DEED) MsgMgr.emit('OUTDATED')
}

/** Without these a fight has no way on, or no way out. */
const FIGHT_WINDOWS = [
  UIEnums.PAUSEVIEW,
  UIEnums.NEWRESULT,
  UIEnums.COMPETITIONRESULT,
  UIEnums.KUNLUNTRANSITION,
  UIEnums.KUNLUNDUIJUE,
  UIEnums.KUNLUNRESULT,
]

function tellNoGuild(): void {
  TipMgr.langTip(2209 /* 你已不在仙盟中 */)
  UIMgr.closeAllOpen(FIGHT_WINDOWS)
}

function showSage(): void {
  UIMgr.show(UIEnums.SAGE)
}

function hideSageInherit(): void {
  UIMgr.hide(UIEnums.NEWEMBATTLE)
  UIMgr.hide(UIEnums.SAGEINHERIT)
}

/** What a failed request leaves open, by reply id. */
const afterFailure: Record<number, () => void> = {
  118: () => MsgMgr.emit('CRUSHNOTENOUGH'),
  2315: () => MsgMgr.emit('CHAOSLABYRINTHFAIL'),
  4107() {
    if (SceneModel.kunlun) SceneModel.kunlun.resultData = undefined
    SceneModel.kunlun = undefined
    MsgMgr.emit('ENDGAME')
    UIMgr.dispatch(UIEnums.KUNLUNASIMMORTAL, 'KUNLUNASIMMORTAL')
  },
  4112: () => MsgMgr.emit('KUNLUNSHOWNODE'),
  4302() {
    MsgMgr.emit('ENDGAME')
    UIMgr.show(UIEnums.DAOYUN)
  },
  4521: hideSageInherit,
  4522: showSage,
  4531: hideSageInherit,
  4532: showSage,
  4704: () => UIMgr.show(UIEnums.GUILDDUELBATTLE),
}

/** What the ascent of Kunlun asks for its fights. */
const ASCENT_REPLIES = [4106, 4107, 4112]

/** While the ascent goes on in the background, a fight that is refused elsewhere is not the one that runs. */
const concernsFight = ({ msgHead }: Reply) => !SceneModel.istrusteeship() || ASCENT_REPLIES.includes(msgHead.id)

/** Return codes with more to them than a text; the others show theirs from the table, or the server's own. */
const rules: Record<number, (reply: Reply) => void> = {
  [Ret.OUT_OF_REACH]({ data }) {
    MsgMgr.emit('CREATURGATHERCB')
    TipMgr.showTip(data.message)
    EmbattleModel.instance.fightState = 0
  },
  [Ret.NO_SESSION]: () =>
    TipMgr.alert(DBMgr.getLang(2029 /* 登录信息已过期，请重… */), () => GameTool.changeServer(), true),
  [Ret.BANNED]: () => UIMgr.show(UIEnums.BANNEDTIP),
  [Ret.NO_GUILD]: tellNoGuild,
  [Ret.STORE_CHANGED]: () => MsgMgr.emit('STOREACTIVITYCHAGE'),
  [Ret.LINE_UP_CHANGED]() {
    MsgMgr.emit('NEWEMBATTLE_HIDE')
    TipMgr.langTip(1849 /* 阵容有变动，请重新布… */)
  },
  [Ret.BAD_FIGHT](reply) {
    TipMgr.langTip(2067 /* 战斗数据异常，请重新… */)
    if (concernsFight(reply)) MsgMgr.emit('GAMEERROR')
  },
  [Ret.MUST_FIGHT](reply) {
    // Who asked to skip a stage says itself that it has to be fought.
    if (reply.msgHead.id === 710 || reply.msgHead.id === 119) return
    TipMgr.langTip(2068 /* 挑战条件已变化，请重… */)
    if (concernsFight(reply)) MsgMgr.emit('GAMEERROR', reply)
  },
  [Ret.OPPONENT_BUSY]: () => TipMgr.langTip(2228 /* 对手正在交战，请稍后… */),
  [Ret.PRICE_CHANGED]() {
    TipMgr.langTip(2289 /* 价格已变动，请重新出… */)
    MsgMgr.emit('UPDATEAUCTIONVIEW', false)
  },
}
