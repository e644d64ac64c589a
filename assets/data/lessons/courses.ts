/*
 * Defines the three training courses, from single cards to choosing a whole team. A lesson
 * combines a team, waves of monsters, a way of dealing cards and guided steps, all built with the
 * helpers of `script.ts`. The steps rely on the dealt cards: a tap that asks for a pair or triple
 * needs such a run to exist by then. Later lessons drop the guidance and offer a bench to choose
 * from.
 */
import { CardQuery } from '#common/conveyor/CardQuery.ts'
import { LessonCards } from '#managers/lesson/kinds.ts'
import { aboveHeroes, stress } from '../guides/script.ts'
import * as Get from '../mainLine/loot.ts'
import {
  ALL_STEPS,
  after,
  afterPages,
  type Course,
  enemiesNear,
  inFormation,
  inWave,
  pages,
  survive,
  tap,
  tapCards,
} from './script.ts'

/**
 * These ids must equal the `id` of the hero descriptions, such as 1002 and 1007. The last lesson
 * uses all values as its bench, so adding a hero here also offers him there.
 */
const Hero = { HOUYI: 1001, XINGTIAN: 1002, JINGWEI: 1003, KUAFU: 1004, CHANGE: 1005, NVJIAO: 1007, NEZHA: 1013 }
const Monster = {
  XINGXING: 2001,
  MINGSHE: 2002,
  ZHUYAN: 2003,
  GUDIAO: 2005,
  LILI: 2009,
  YAYU: 3001,
  ZUOCHI: 3002,
  JINWU: 3007,
}
const Pages = { RUNS: 11, SEPARATOR: 12, CAPTAIN: 13, OCCUPATIONS: 14 }

/**
 * Short names for the lesson tables; `Hero` itself is kept whole for `Object.values` below.
 */
const { HOUYI, XINGTIAN, JINGWEI, KUAFU, CHANGE, NVJIAO, NEZHA } = Hero
const { XINGXING, MINGSHE, ZHUYAN, GUDIAO, LILI, YAYU, ZUOCHI, JINWU } = Monster
const { LONE, PAIR, TRIPLE, SEPARATOR } = CardQuery
/**
 * Stands in the hero position of `tapCards` when the step does not care whose card is tapped.
 */
const ANY_HERO = 0

/**
 * Shared by the lessons whose opening step is to press the battle button.
 */
const toBattle = (words: string) => aboveHeroes(tap('newEmbattle/right/btn_battle', words))
/** The first cards, as pairs of a hero and a count. */
const inOrder = (...iconparams: number[][]) => ({ type: LessonCards.ORDERED, iconparams })
/** A skill has played by then. */
const afterCast = after(1800)

/**
 * The second lesson puts other heroes between the runs of 1, 2 and 3 cards, or these would merge
 * before their steps. The third does the opposite: runs of 2 and 1 lie around one foreign card,
 * and clearing it joins them into the triple that the next step wants.
 */
const basics: Course = {
  name: '初级演武',
  ground: 'nanshan',
  checkpoint: 101,
  reward: Get.summons(2),
  lessons: [
    {
      name: '一卡一技',
      about: '认一认技能卡上的英雄头像，点谁的卡，谁就出手。',
      advice: '跟着指引点击三张技能卡',
      team: [KUAFU, HOUYI, NVJIAO],
      waves: [[LILI, LILI, ZHUYAN]],
      level: 14,
      goal: ALL_STEPS,
      cards: { type: LessonCards.SCRIPTED, iconparams: [KUAFU, HOUYI, NVJIAO].map(hero => [hero, 1]) },
      steps: [
        inFormation(toBattle('演武阁已经替你备好了英雄，开始吧！')),
        enemiesNear(tapCards(LONE, ANY_HERO, `卡上画着谁，点下去就是${stress('谁施放技能')}。`)),
        afterCast(tapCards(LONE, ANY_HERO, `不点卡，英雄就只会${stress('普通攻击')}。再来一次！`)),
        afterCast(tapCards(LONE, ANY_HERO, '最后一张。剩下的，交给英雄们就好。')),
      ],
      reward: Get.jade(30),
    },
    {
      name: '连消之威',
      about: '同一位英雄的卡会连成一串，连得越长，技能越强。',
      advice: '依次打出一消、二消和三消',
      team: [KUAFU, HOUYI, NVJIAO],
      waves: [[LILI, LILI, ZHUYAN, MINGSHE]],
      level: 16,
      cards: inOrder([HOUYI, 1], [KUAFU, 1], [HOUYI, 2], [NVJIAO, 1], [HOUYI, 3], [KUAFU, 1]),
      steps: [
        inFormation(pages(Pages.RUNS)),
        enemiesNear(tapCards(LONE, HOUYI, `一张卡是${stress('一消')}，后羿只射出一箭。`)),
        after(300)(tapCards(PAIR, HOUYI, `两张相连是${stress('二消')}，技能也不一样了。`)),
        after(300)(tapCards(TRIPLE, HOUYI, `${stress('三消')}！箭如落日，横扫全场！`)),
      ],
      reward: Get.jade(30),
    },
    {
      name: '移花接木',
      about: '先消去夹在中间的那一张卡，两边就会连在一起。',
      advice: '消去中间的卡，凑出三消',
      team: [KUAFU, HOUYI, NVJIAO],
      waves: [[LILI, ZHUYAN, GUDIAO, MINGSHE]],
      level: 16,
      cards: inOrder([HOUYI, 2], [KUAFU, 1], [HOUYI, 1], [NVJIAO, 1]),
      steps: [
        inFormation(pages(Pages.SEPARATOR)),
        enemiesNear(tapCards(SEPARATOR, HOUYI, `它隔开了后羿的卡，${stress('先消掉它')}。`)),
        after(800)(tapCards(TRIPLE, HOUYI, `两边合拢，${stress('三消')}到手！`)),
      ],
      reward: Get.jade(40),
    },
  ],
}

/**
 * Numbers here are repeated in the texts and must change with them: `survive(30)` in the second
 * lesson, `number: [6]` in the third. That third lesson opens with 3 + 1 + 2 = 6 cards, exactly
 * the allowance. In the second, the first pair is a weight and the other two are counts, which
 * provide the triple and the pair that its steps ask for.
 */
const tactics: Course = {
  name: '中级演武',
  ground: 'xishan',
  checkpoint: 105,
  reward: Get.summons(3),
  lessons: [
    {
      name: '一军之长',
      about: '队长的技能卡来得比别人勤，把重任交给主力吧。',
      advice: '让最能打的英雄担任队长',
      team: [XINGTIAN, NEZHA, JINGWEI],
      waves: [
        [XINGXING, XINGXING, GUDIAO],
        [ZHUYAN, LILI, MINGSHE],
      ],
      level: 14,
      cards: { type: LessonCards.WEIGHTED, iconparams: [[NEZHA, 0]] },
      steps: [
        inFormation(pages(Pages.CAPTAIN)),
        afterPages(tap('newEmbattle/right/btn_setcaptain', `点这里，再点${stress('中间的哪吒')}，请他担任队长。`)),
      ],
      reward: Get.jade(40),
    },
    {
      name: '救死扶伤',
      about: '强敌当前，不必急着去硬拼，及时治疗，撑到最后。',
      advice: '三名英雄全部撑过30秒即可获胜',
      team: [XINGTIAN, NVJIAO, JINGWEI],
      waves: [[JINWU]],
      level: 22,
      goal: survive(30),
      cards: {
        type: LessonCards.WEIGHTED_AND_ORDERED,
        iconparams: [
          [JINGWEI, 5000],
          [JINGWEI, 3],
          [XINGTIAN, 2],
        ],
      },
      steps: [
        inWave(1)(tapCards(PAIR, XINGTIAN, `先点刑天的卡，让他挡在前面。精卫的卡${stress('留着别动')}。`)),
        after(5000)(tapCards(TRIPLE, JINGWEI, `现在！精卫的三消能${stress('治疗全队')}。接着撑下去！`)),
      ],
      reward: Get.jade(40),
    },
    {
      name: '惜卡如金',
      about: '对付每波敌人只许消六张卡，张张都要用在刀刃上。',
      advice: '每波最多消除六张卡，尽量凑三消',
      team: [XINGTIAN, HOUYI, CHANGE],
      waves: [
        [XINGXING, XINGXING, LILI, MINGSHE],
        [LILI, ZHUYAN, GUDIAO, MINGSHE],
      ],
      level: 16,
      cards: { ...inOrder([CHANGE, 3], [XINGTIAN, 1], [HOUYI, 2]), number: [6] },
      steps: [
        inFormation(toBattle(`这一课，每一波${stress('只能消除六张卡')}。`)),
        inWave(1)(tapCards(TRIPLE, CHANGE, `${stress('一次三消')}远胜三次一消。`)),
      ],
      reward: Get.jade(50),
    },
  ],
}

/**
 * The team holds those already placed and the bench those to choose from, so the last lesson
 * starts with nobody placed. An empty `cards` scripts no deal, and an empty `steps` gives no
 * guidance.
 */
const lineUps: Course = {
  name: '高级演武',
  ground: 'leitai',
  checkpoint: 110,
  reward: Get.summons(5),
  lessons: [
    {
      name: '各司其职',
      about: '前排负责抵挡，后排管进攻，再带上一位治疗。',
      advice: '为后羿配上一名前排和一名治疗',
      team: [HOUYI],
      bench: [XINGTIAN, JINGWEI, NVJIAO, CHANGE],
      waves: [[XINGXING, XINGXING, ZHUYAN], [YAYU]],
      level: 18,
      cards: {},
      steps: [inFormation(pages(Pages.OCCUPATIONS))],
      reward: Get.jade(50),
    },
    {
      name: '以法破甲',
      about: '凿齿举着一面盾，刀枪不入，法术却能直透重甲。',
      advice: '凿齿物理防御极高，多带法术英雄',
      team: [XINGTIAN],
      bench: [CHANGE, NVJIAO, HOUYI, KUAFU],
      waves: [[ZUOCHI]],
      level: 22,
      cards: {},
      steps: [],
      reward: Get.jade(50),
    },
    {
      name: '出师之战',
      about: '这一回没有人再给你提示了，拿出全部的本领吧！',
      advice: '自选三名英雄，击败两位首领',
      team: [],
      bench: Object.values(Hero),
      waves: [[LILI, XINGXING, GUDIAO, MINGSHE], [YAYU], [JINWU]],
      level: 18,
      cards: {},
      steps: [],
      reward: Get.jade(80),
    },
  ],
}

/**
 * Listed from the easiest to the hardest, with rewards of 2, 3 and 5 summons.
 */
export const courses: readonly Course[] = [basics, tactics, lineUps]
