/** Kinds of play for `powerSuppress` of `SceneModel`; each has a row of its own. */
export const Suppression = {
  mainLine: 1,
  dailyDungeon: 2,
  guixuTower: 3,
  labyrinth: 4,
  expedition: 5,
  kunlun: 6,
  raceTower: 7,
  realmBoss: 8,
  arena: 9,
  sageSeat: 10,
} as const
