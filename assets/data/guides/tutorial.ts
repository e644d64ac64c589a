import { CardQuery } from '#common/conveyor/CardQuery.ts'
import { Feature } from '#enums/Feature.ts'
import { GuideAction as Action, GuideTrigger as Trigger } from '#managers/guide/kinds.ts'
import { aboveHeroes, act, after, type Guide, look, saving, stress, tap, when, wordsAt } from './script.ts'

// After a reload a group begins anew, so its first step waits for a moment that a login brings too: the city, the strip,
// a feature that is open. A group is saved with the step that spends something; what follows in it only leads back out.
// A group that waits for the formation of a checkpoint is left out once that checkpoint is won.
// No step that points at a node waits for time alone: the player could leave its window meanwhile, and it would never come.

const FIGHT_BUTTON = 'MainUI/bottom/btnfight'
const CHANGE_VIEW = 'MainUI/bottom/right/change'
const CHALLENGE = 'CheckpointInfo/btn'
const HERO_CARDS = 'newEmbattle/role_list/ScrollView/view/content'
/** For a level, and for the breakthrough that is due in its place. */
const GROWTH_BUTTONS = ['Hero/rightpanel/infos/btnup', 'Hero/rightpanel/infos/btntp']
const TO_BATTLE = 'newEmbattle/right/btn_battle'

const besideChallenge = wordsAt(300, -231)
const besideConfirm = wordsAt(150, -303)

const onStrip = when(Trigger.BACK_ON_STRIP)
const inCity = when(Trigger.BACK_IN_CITY)
const tapUndimmed = (path: string, words: string) => act(Action.FORCE_PAUSED, [path], words)
const tapCards = (run: number, words: string) => act(Action.POINT_AT_CARDS, [1, run, 0], words)
const hintAtCards = (run: number, words: string) => act(Action.POINT_AT_CARDS, [0, run, 0], words)
const inWindow = (name: string) => when(Trigger.WINDOW_READY, name)

const firstFight: Guide = {
  name: '初战',
  steps: [
    inCity(tap(CHANGE_VIEW, `这里是你的${stress('主城')}，以后再慢慢逛。先${stress('出征')}去救人！`)),
    onStrip(tap(FIGHT_BUTTON, `村子就在前面，点击${stress('战斗')}！`)),
    inWindow('CheckpointInfo')(besideChallenge(tap(CHALLENGE, `这里能看到关卡的奖励，点击${stress('挑战')}！`))),
    // the opening battle borrows this step
    aboveHeroes(
      when(Trigger.FORMATION_OPENED, 101)(tapUndimmed(TO_BATTLE, `英雄已经就位，点击${stress('挑战')}开战！`)),
    ),
    // the first three cards are kept for when there is somebody to strike
    when(Trigger.FIRST_CARD, 101)(act(Action.FORBID_CLEARS, [1])),
    when(Trigger.SIDES_MEET, 101, 1)(act(Action.FORBID_CLEARS, [0])),
    tapCards(CardQuery.TRIPLE, `每位英雄都有自己的技能卡。夸父的${stress('三张连在一起')}了，快点击！`),
    after(1500)(hintAtCards(CardQuery.PAIR, `精卫的技能卡能${stress('治疗')}队友。接下来就交给你指挥了！`)),
  ],
}

const newFriends: Guide = {
  name: '求仙',
  steps: [
    when(
      Trigger.FEATURE_OPENED,
      Feature.HERO_SUMMON,
    )(tap('MainUI/bg/zhong/btn_soushen', `往后的异兽只会更凶。去${stress('求仙阁')}请些帮手吧！`)),
    when(Trigger.SUMMON_OPENED, 0)(saving(tap('summon/btn2', `行囊里正好有求仙令，来一次${stress('十连求仙')}！`))),
    when(Trigger.SUMMON_REVEALED)(besideConfirm(tap('SummonResult/btn1', '来了这么多新伙伴！'))),
    when(Trigger.WINDOW_CLOSED, 'SummonResult')(tap('summon/title/btn', '带他们去前线试试身手吧。')),
    inCity(tap(CHANGE_VIEW, `点这里，可以在${stress('主城')}和${stress('前线')}之间往返。`)),
    onStrip(tap(FIGHT_BUTTON, '继续前进！')),
    inWindow('CheckpointInfo')(tap(CHALLENGE)),
  ],
}

const formation: Guide = {
  name: '布阵',
  steps: [
    // who has skipped the summon has no fourth card, so that nothing begins
    when(Trigger.FORMATION_OPENED, 102)(look([HERO_CARDS, '3'], `刚请来的${stress('新伙伴')}都在这里，随时可以上阵。`)),
    // only practised: his first three are the heroes whom the next lessons raise
    tap([HERO_CARDS, '2'], `一队最多${stress('三名英雄')}。点击头像，先让这位歇一歇。`),
    tap([HERO_CARDS, '2'], `再点一次，请这位${stress('回来')}。想换别人，也是这样点头像。`),
    aboveHeroes(tap(TO_BATTLE, `不论谁上阵，都${stress('共享主力的等级')}，立刻就能出战！`)),
  ],
}

const growth: Guide = {
  name: '英雄升级',
  steps: [
    onStrip(tap('MainUI/bottom/left/btn5', `敌人越来越强了。打开${stress('英雄')}，提升大家的实力。`)),
    // who can't pay is free, until he comes back with the means
    inWindow('Herolist')(act(Action.HERO_TO_LEVEL_UP, [], `只需培养这${stress('三位主力')}，其余英雄会跟着一起成长。`)),
    when(Trigger.HERO_OPENED)(saving(tap(GROWTH_BUTTONS, `点击${stress('升级')}。平时按住不放，还能连续升级。`))),
    tap('Hero/dk_common_back/close', '战力提升了！另外两位主力，也别忘了升级。'),
    inWindow('Herolist')(tap('HeroList/title/btn_common_back')),
  ],
}

const tasks: Guide = {
  name: '主线任务',
  steps: [
    onStrip(
      tap(
        'MainUI/MainTaskLayer',
        `完成任务后，在这里${stress('领取奖励')}。不知道该做什么时，${stress('点一下')}就有人带路！`,
      ),
    ),
  ],
}

/** The forced tutorial. The server keeps a player's place in it by the number of the group. */
export const tutorial: readonly Guide[] = [firstFight, newFriends, formation, growth, tasks]
