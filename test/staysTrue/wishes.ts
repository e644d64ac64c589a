/** Where a window may read otherwise than a fresh one, and why. */
const wishes: { id: string; sample?: string; event?: string; place?: RegExp; reason: string }[] = [
  ...['prefab/hero/HeroOneup', 'prefab/hero/HeroTupo', 'prefab/HeroSoul/HeroSoulTip'].map(id => ({
    id,
    event: 'it is reopened before the reply to a button',
    reason: 'It offers what the late reply tells of as done, and so it closes.',
  })),
  {
    id: 'prefab/public/BuyItem',
    sample: 'limited',
    event: 'it is reopened before the reply to a button',
    place: /\/leftLbl: /,
    reason: 'Who opens it says how many are left; here the count of before the purchase opens it again.',
  },
  {
    id: 'prefab/rank/Rank',
    sample: 'escort',
    event: 'Monday 05:00 passes',
    reason: 'The ranking of a new week is nearly empty at first, and grows with each second.',
  },
  {
    id: 'prefab/mailbox/mailbox',
    event: 'it is reopened before the reply to a button',
    reason: 'The mail that is open stays open; a new opening looks for one that still waits.',
  },
  {
    id: 'prefab/firstCharge/FirstCharge',
    event: 'it is reopened before the reply to a button',
    reason: 'The tier that was just claimed stays on show; a new opening goes to the next one.',
  },
  ...['prefab/activity/WarOrderActivity', 'prefab/heroWarOrderAct/HeroWarOrderActy'].map(id => ({
    id,
    event: 'it is reopened before the reply to a button',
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
    event: 'Monday 05:00 passes',
    place: /\/gonghui\/(lv|jingyan|renshu|huoyue\/lab_huoyue): /,
    reason: 'The hall asks for the guild at each opening; here the same old record opens it again.',
  },
  ...['GuildDuel', 'GuildDuelBattle', 'GuildDuelInfo', 'GuildDuelNotice', 'GuildDuelNotice2', 'GuildDuelResult'].map(
    name => ({
      id: `prefab/Guild/${name}`,
      event: 'Monday 05:00 passes',
      reason: 'It closes when the next guilds are paired: there is no duel to show, and the hall counts down to it.',
    }),
  ),
  ...['ActivityWorldBossBuff', 'ActivityWorldBossReward'].map(name => ({
    id: `prefab/activityworldboss/${name}`,
    event: 'Monday 05:00 passes',
    reason:
      "Who opens it says the day's offer or the player's rank; here the message of the last stage opens it again.",
  })),
  {
    id: 'prefab/creatur/CreaturSelect',
    sample: 'own',
    event: 'it is reopened before the reply to a button',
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
    event: 'it is reopened before the reply to a button',
    reason: 'The checkpoint opens a feature, whose celebration closes all windows a moment later.',
  },
  {
    id: 'prefab/linkGame/LinkGame',
    place: /\/(bg|content|mask\/img\d)\b/,
    reason: 'Each opening draws one of the boards.',
  },
  { id: 'prefab/xunxian/KunlunAsImmortal', place: /\/talk\//, reason: 'The guards talk now and then, by chance.' },
  {
    id: 'prefab/escort/EscortRank',
    event: 'Monday 05:00 passes',
    place: /\/week\//,
    reason: 'The ranking of a new week is nearly empty at first, and grows with each second.',
  },
]

export function isWanted(id: string, sample: string, event: string, difference: string): boolean {
  return wishes.some(
    wish =>
      wish.id === id &&
      (wish.sample ?? sample) === sample &&
      (wish.event ?? event) === event &&
      (wish.place?.test(difference) ?? true),
  )
}
