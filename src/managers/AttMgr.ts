/** Attribute sums of the player's heroes. */
export class AttMgr {
  /** The treasures changed: their attributes have to be summed up anew. */
  static gubaoAttrDirty = false
  /** Attributes of the treasure skills, absent until they are summed up. */
  static gubaoSkillAttrMap: Record<string, number> | undefined
}
