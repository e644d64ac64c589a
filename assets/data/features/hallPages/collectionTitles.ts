// The titles of the hero collection, which the client's pictures are made from too: the tasks would weigh on its start.

/** By rising number of heroes. */
export const collectionTitles = [
  { id: 57_421, heroes: 8, name: '结客四方' },
  { id: 57_422, heroes: 12, name: '高朋满座' },
  { id: 57_423, heroes: 16, name: '群贤毕至' },
  { id: 57_424, heroes: 20, name: '万仙来朝' },
]
export const titlePicture = (id: number): string => `title_${id}`
