/**
 * Holds the accepted differences between a window that stayed open and the one it is compared
 * with, and answers whether a given difference is among them. An entry of the table is bound to a
 * window id and, where given, to a sample, a pattern for the event and a pattern for the
 * difference; its reason is for the reader and takes no part in the matching. isWanted stops at
 * the first entry that fits, so entries for the same window add up and their order does not change
 * the answer. The patterns have no g flag, so repeated tests carry no state over.
 */
const LATE_REPLY = /reply to a button/
/**
 * Tested against the text of the event, so one wish serves both 05:00 and the two weeks. A wish
 * with /two weeks/ alone is narrower: the closing of prefab/Guild/GuildDuelTip is accepted there,
 * but not at an event that reads only 05:00. The date that throughFortnight puts at the end of its
 * entries, as in "- closed on Thu Jan 14 2027 05:00", belongs to the difference and not to the
 * event, so it plays no part in this pattern. CLOSES is anchored at the start alone and still
 * matches such an entry.
 */
const NEW_DAY = /05:00|two weeks/
/**
 * Has two uses: a wish can name it to apply in hand, and isWanted falls back on its opposite for a
 * wish that names no event. It must stay in step with the event text; if it no longer matched,
 * wishes without an event would begin to cover differences in hand as well.
 * prefab/linkGame/LinkGame shows both sides. Its first wish has no event and accepts another board
 * at other events than this one; its second names this one and accepts only what lies under
 * /clock/. In hand, a changed entry under /content without /clock/ in its path is thus not
 * accepted.
 */
const IN_HAND = /in hand/
/** The difference of a window that has closed by itself. */
const CLOSES = /^- closed/

/** Where a window may read otherwise than a fresh one, and why. */
const wishes: { id: string; sample?: string; event?: RegExp; place?: RegExp; reason: string }[] = [
  ...['prefab/hero/HeroOneup', 'prefab/hero/HeroTupo', 'prefab/HeroSoul/HeroSoulTip'].map(id => ({
    id,
    event: LATE_REPLY,
    place: CLOSES,
    reason: 'It offers what the late reply tells of as done, and so it closes.',
  })),
  {
    id: 'prefab/GuildList/GuildList',
    event: LATE_REPLY,
    reason: 'After a refusal it lists the guilds of the server, where the sample has made-up ones.',
  },
  {
    id: 'prefab/public/BuyItem',
    sample: 'limited',
    event: LATE_REPLY,
    place: /\/leftLbl: /,
    reason: 'Who opens it says how many are left; here the count of before the purchase opens it again.',
  },
  {
    id: 'prefab/rank/Rank',
    sample: 'escort',
    event: NEW_DAY,
    place: /\/rank\/scrollView\//,
    reason: 'The ranking of a new week is nearly empty at first, and grows with each second.',
  },
  {
    id: 'prefab/mailbox/mailbox',
    event: /reply to a button|two weeks/,
    // all but an offer to claim what was claimed
    place: /^(?!- \/bg\/neirong\/fujian\/lingqu\b)/,
    reason: 'The mail that is open stays open; a new opening looks for one that still waits.',
  },
  {
    id: 'prefab/firstCharge/FirstCharge',
    event: LATE_REPLY,
    place: /^. \/(up|title|panel\d|tabs|btn\/lb)\b/,
    reason: 'The tier that was just claimed stays on show; a new opening goes to the next one.',
  },
  ...['prefab/activity/WarOrderActivity', 'prefab/heroWarOrderAct/HeroWarOrderActy'].map(id => ({
    id,
    event: LATE_REPLY,
    place: /\/(scrollView|right)\b/,
    reason:
      'The levels stay where the player sees them; a new opening goes to the next reward, and shows the big one there.',
  })),
  {
    id: 'prefab/Guild/Guild',
    sample: 'long',
    place: /\/gonghui\/(name|leader|lab2): /,
    reason: 'It hands over a guild with long texts, which the server does not know.',
  },
  {
    id: 'prefab/Guild/Guild',
    event: NEW_DAY,
    place: /\/(gonghui\/(lv|jingyan|renshu|huoyue\/lab_huoyue)|sprite\/contribute): /,
    reason: 'The hall asks for the guild at each opening; here the same old record opens it again.',
  },
  ...['GuildDuel', 'GuildDuelBattle', 'GuildDuelInfo', 'GuildDuelNotice', 'GuildDuelNotice2', 'GuildDuelResult'].map(
    name => ({
      id: `prefab/Guild/${name}`,
      event: NEW_DAY,
      place: CLOSES,
      reason: 'It closes when the next guilds are paired: there is no duel to show, and the hall counts down to it.',
    }),
  ),
  {
    id: 'prefab/Guild/GuildDuel',
    event: NEW_DAY,
    place: /^. \/(top|btn2)\b/,
    reason: 'Whoever has it open at the end of the fight can look back at the field; a new opening tells the result.',
  },
  {
    id: 'prefab/Guild/GuildDuelBattle',
    event: NEW_DAY,
    place: /\/top\/time: /,
    reason:
      'Whoever has it open at the end of the fight is told of the end; a new opening counts down to the next match.',
  },
  {
    id: 'prefab/recomend/Recomend',
    event: /05:00|two weeks|in hand/,
    place: /\/content\/item\/label: \d+:/,
    reason: 'Idle time is asked for once a minute and when the tab wakes, and that comes between the two.',
  },
  {
    id: 'prefab/sage/SageCrossServer',
    event: NEW_DAY,
    place: /^. \/time: /,
    reason: 'Who opens it says how long the contest still runs; here the old message opens it again.',
  },
  ...['ActivityWorldBossBuff', 'ActivityWorldBossReward'].map(name => ({
    id: `prefab/activityworldboss/${name}`,
    event: NEW_DAY,
    reason:
      "Who opens it says the day's offer or the player's rank; here the message of the last stage opens it again.",
  })),
  {
    id: 'prefab/Guild/GuildYesterdayContribute',
    event: NEW_DAY,
    reason: "The hall opens it with the last day's work; here the message of an earlier day opens it again.",
  },
  {
    id: 'prefab/creatur/CreaturSelect',
    sample: 'own',
    event: LATE_REPLY,
    place: CLOSES,
    reason: 'It closes as soon as a creature is chosen, and the late reply tells of that.',
  },
  {
    id: 'prefab/competition/Competition',
    place: /\/players\/player\d\/body\//,
    reason: 'Each opening draws other rivals, and some of them are alike by chance.',
  },
  {
    id: 'prefab/mainpanel/CheckpointInfo',
    sample: 'crush',
    event: LATE_REPLY,
    reason: 'The checkpoint opens a feature, whose celebration closes all windows a moment later.',
  },
  {
    id: 'prefab/linkGame/LinkGame',
    place: /\/(bg|content|mask\/img\d)\b/,
    reason: 'Each opening draws one of the boards.',
  },
  {
    id: 'prefab/linkGame/LinkGame',
    event: IN_HAND,
    place: /\/clock\//,
    reason: 'Its clock stands still while the tab sleeps, since nobody can play then.',
  },
  { id: 'prefab/xunxian/KunlunAsImmortal', place: /\/talk\//, reason: 'The guards talk now and then, by chance.' },
  {
    id: 'prefab/escort/EscortRank',
    event: NEW_DAY,
    place: /\/week\//,
    reason: 'The ranking of a new week is nearly empty at first, and grows with each second.',
  },
  {
    id: 'prefab/auction/Auction',
    event: NEW_DAY,
    place: /\/item\/buyLbl: /,
    reason: 'Others bid all the time. Whoever bids too little is told so, and the prices are asked for anew.',
  },
  {
    id: 'prefab/NewHeroActy/NewHeroActyShop',
    event: NEW_DAY,
    place: CLOSES,
    reason: 'Outside the window of the event, the shop closes with the run.',
  },
  {
    id: 'prefab/activityworldboss/ActivityWorldBoss',
    event: IN_HAND,
    place: /\/scene\/talk\//,
    reason: 'The players before the boss talk on only while somebody watches.',
  },
  {
    id: 'prefab/hotupdateview/HotupdateView',
    event: IN_HAND,
    place: /\/updateview\/text: /,
    reason: 'Tips are drawn by chance every few seconds, and fewer of them while the tab sleeps.',
  },
  {
    id: 'prefab/Arena/Arena',
    event: LATE_REPLY,
    place: /\/own\/(attack|defence)\/power: /,
    reason:
      'The reply opens the formation editor, which gives each hero the skill that he lacks. The new power comes with the next rivals.',
  },
  {
    id: 'prefab/tips/VoucherTip',
    event: /ten minutes/,
    place: /\/btn_common_zi: /,
    reason: 'Who has begun to pay may start again after some seconds; for the fresh window he has only just begun.',
  },
  {
    id: 'prefab/public/quickUseItem',
    event: /in hand|two weeks/,
    place: /^- |closed$/,
    reason: 'It goes away after some seconds, and those in which it could not be seen do not count.',
  },
  {
    id: 'prefab/HeroSoul/HeroSoulOneFirmUpRes',
    event: /two weeks/,
    place: /\/fight\/gain: /,
    reason: 'It tells what was gained by then; a new opening would also count a treasure that has run out since.',
  },
  ...['Guild', 'GuildMainUI', 'GuildApplyList'].map(name => ({
    id: `prefab/Guild/${name}`,
    event: IN_HAND,
    place: /\/(pro|scrollView|wu|red)\b/,
    reason: 'Somebody has applied meanwhile.',
  })),
  {
    id: 'prefab/chat/chat',
    event: /two weeks/,
    place: /\/cebian\/num\b|\/UIScrollView: scrolled/,
    reason: 'It counts what others have written in the world since it was opened, and follows it.',
  },
  ...['prefab/summon/SummonResult', 'prefab/NewHeroActy/NewHeroActySummonResult'].map(id => ({
    id,
    sample: 'ten',
    event: /two weeks/,
    place: /^- /,
    reason: 'Its ten cards turn one after the other, for longer than a fresh window is given.',
  })),
  ...['SageChallengeRecord', 'SageInherit'].map(name => ({
    id: `prefab/sage/${name}`,
    event: /two weeks/,
    place: /\/scrollview\//,
    reason: 'Others challenge the seats all day; who looks at the list gets it anew when the tab wakes.',
  })),
  {
    id: 'prefab/creatur/CreaturGatherInfos',
    sample: 'robbing',
    event: /two weeks/,
    place: CLOSES,
    reason: 'It closes when the gathering is over; the old message opens it again.',
  },
  {
    id: 'prefab/Guild/GuildDuelTip',
    event: /two weeks/,
    place: CLOSES,
    reason: 'The duel opens in its place when it begins.',
  },
]

/** In hand a window is held against the same one and not against a fresh one, so that only its own wishes count. */
export function isWanted(id: string, sample: string, event: string, difference: string): boolean {
  // What a wish leaves out is filled in by ??: the sample is compared with itself and fits, the
  // event fits unless it is in hand, and the place fits whatever the difference says. A pattern
  // that was tested and failed stays false; with || a failed event would go on to the fallback and
  // could be accepted. For prefab/rank/Rank with sample escort, event "two weeks" and difference
  // "- /rank/scrollView/item: 5" the four conditions hold, and the result is true. With the event
  // "in hand" NEW_DAY fails, no other wish has that id, and the result is false.
  return wishes.some(
    wish =>
      wish.id === id &&
      (wish.sample ?? sample) === sample &&
      (wish.event?.test(event) ?? !IN_HAND.test(event)) &&
      (wish.place?.test(difference) ?? true),
  )
}
