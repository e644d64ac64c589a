const CLOSES_ITSELF = 'It closes by itself after a moment.'

/** Windows that can't be held against a fresh one, and why. */
export const unopened: Readonly<Record<string, string>> = {
  'prefab/FunOpen/FunOpen': CLOSES_ITSELF,
  'prefab/competition/CompetitionDetails': 'It shows the series that has just ended, and forgets it when it closes.',
  'prefab/competition/CompetitionResult': CLOSES_ITSELF,
  'prefab/xunxian/KunlunResult': CLOSES_ITSELF,
  'prefab/xunxian/KunlunTransition': CLOSES_ITSELF,
  'prefab/xunxian/kunlunDuijue': CLOSES_ITSELF,
}
