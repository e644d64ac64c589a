/**
 * A fighter's attributes by name, as they are at this moment. Health, attack, defences, penetrations, speeds and the
 * relief coefficient are plain numbers; all others are ten-thousandths.
 */
export abstract class RoleAttributes {
  /**
   * Each getter below calls this anew and stores nothing, so two reads in one frame may differ if
   * an effect changed something in between. RoleVo answers it by handing itself and the key on.
   * Keys are plain strings, so the compiler lets a misspelt one pass; effects also send names
   * straight from their table rows, which ties these spellings to data as well as to code.
   */
  abstract attValue(key: string): number

  /**
   * The full amount that current health is measured against: with curHp 300 and 1200 here, the
   * health share in the target rules is a quarter of WHOLE. It has to be above zero there, since 0
   * / 0 gives NaN, which meets neither threshold.
   */
  get hp(): number {
    return this.attValue('hp')
  }
  /**
   * One fighter's value can limit another's damage: a capped effect takes the highest attack among
   * the living on the source's side. With 2000 as the highest and a cap of half of WHOLE, the
   * damage stops at 1000.
   */
  get atk(): number {
    return this.attValue('atk')
  }
  /**
   * An effect whose attribute is named 'Def' takes the mean of this and magicDef, so 300 and 500
   * give 400. That name is handled before attValue is reached.
   */
  get physicsDef(): number {
    return this.attValue('physicsDef')
  }
  get magicDef(): number {
    return this.attValue('magicDef')
  }
  get physicsDefPen(): number {
    return this.attValue('physicsDefPen')
  }
  get magicDefPen(): number {
    return this.attValue('magicDefPen')
  }
  get atkSpeed(): number {
    return this.attValue('atkSpeed')
  }
  get damageReliefCoefficient(): number {
    return this.attValue('damageReliefCoefficient')
  }
  /**
   * The capital letter belongs to the key, as in IgnoDef.
   */
  get Recharge(): number {
    return this.attValue('Recharge')
  }
  get hpPer(): number {
    return this.attValue('hpPer')
  }
  get atkPer(): number {
    return this.attValue('atkPer')
  }
  get physicsDefPer(): number {
    return this.attValue('physicsDefPer')
  }
  get magicDefPer(): number {
    return this.attValue('magicDefPer')
  }
  get physicsDefPenPer(): number {
    return this.attValue('physicsDefPenPer')
  }
  get magicDefPenPer(): number {
    return this.attValue('magicDefPenPer')
  }
  get dodge(): number {
    return this.attValue('dodge')
  }
  get crit(): number {
    return this.attValue('crit')
  }
  /**
   * Spelt with a capital C, unlike the key rescritValuePer.
   */
  get resCrit(): number {
    return this.attValue('resCrit')
  }
  get critValuePer(): number {
    return this.attValue('critValuePer')
  }
  get rescritValuePer(): number {
    return this.attValue('rescritValuePer')
  }
  get block(): number {
    return this.attValue('block')
  }
  get resblock(): number {
    return this.attValue('resblock')
  }
  get vampireValuePer(): number {
    return this.attValue('vampireValuePer')
  }
  get reboundValuePer(): number {
    return this.attValue('reboundValuePer')
  }
  get atkSpeedPer(): number {
    return this.attValue('atkSpeedPer')
  }
  /**
   * The plain moveSpeed has its getter in RoleVo, because an extra amount is added to it there;
   * hit is there too, since a pet's is fixed at WHOLE.
   */
  get moveSpeedPer(): number {
    return this.attValue('moveSpeedPer')
  }
  get IgnoDef(): number {
    return this.attValue('IgnoDef')
  }
  /**
   * A key of its own beside atkPer; no adding up happens in this getter.
   */
  get atkPer_SUM(): number {
    return this.attValue('atkPer_SUM')
  }
  get hpPer_SUM(): number {
    return this.attValue('hpPer_SUM')
  }
  get physicsDefPer_SUM(): number {
    return this.attValue('physicsDefPer_SUM')
  }
  get magicDefPer_SUM(): number {
    return this.attValue('magicDefPer_SUM')
  }
  get physicsDefPenPer_SUM(): number {
    return this.attValue('physicsDefPenPer_SUM')
  }
  get magicDefPenPer_SUM(): number {
    return this.attValue('magicDefPenPer_SUM')
  }
  get damagePer(): number {
    return this.attValue('damagePer')
  }
  get redPer(): number {
    return this.attValue('redPer')
  }
  get salvageEffect(): number {
    return this.attValue('salvageEffect')
  }
  get recoveryEffect(): number {
    return this.attValue('recoveryEffect')
  }
  get damagePer_Physics(): number {
    return this.attValue('damagePer_Physics')
  }
  get redPer_Physics(): number {
    return this.attValue('redPer_Physics')
  }
  get damagePer_Magic(): number {
    return this.attValue('damagePer_Magic')
  }
  get redPer_Magic(): number {
    return this.attValue('redPer_Magic')
  }
  get damagePer_PVP(): number {
    return this.attValue('damagePer_PVP')
  }
  get redPer_PVP(): number {
    return this.attValue('redPer_PVP')
  }
  /**
   * The number is part of the key, so code that holds a 3 can ask attValue for 'damagePer_Racial3'
   * directly.
   */
  get damagePer_Racial1(): number {
    return this.attValue('damagePer_Racial1')
  }
  get damagePer_Racial2(): number {
    return this.attValue('damagePer_Racial2')
  }
  get damagePer_Racial3(): number {
    return this.attValue('damagePer_Racial3')
  }
  get damagePer_Racial4(): number {
    return this.attValue('damagePer_Racial4')
  }
  get damagePer_Racial5(): number {
    return this.attValue('damagePer_Racial5')
  }
  get damagePer_Racial6(): number {
    return this.attValue('damagePer_Racial6')
  }
  get redPer_Racial1(): number {
    return this.attValue('redPer_Racial1')
  }
  get redPer_Racial2(): number {
    return this.attValue('redPer_Racial2')
  }
  get redPer_Racial3(): number {
    return this.attValue('redPer_Racial3')
  }
  get redPer_Racial4(): number {
    return this.attValue('redPer_Racial4')
  }
  get redPer_Racial5(): number {
    return this.attValue('redPer_Racial5')
  }
  get redPer_Racial6(): number {
    return this.attValue('redPer_Racial6')
  }
  /**
   * These numbers end at 5, the racial ones at 6, so a loop over both families needs two bounds.
   */
  get damagePer_Occup1(): number {
    return this.attValue('damagePer_Occup1')
  }
  get damagePer_Occup2(): number {
    return this.attValue('damagePer_Occup2')
  }
  get damagePer_Occup3(): number {
    return this.attValue('damagePer_Occup3')
  }
  get damagePer_Occup4(): number {
    return this.attValue('damagePer_Occup4')
  }
  get damagePer_Occup5(): number {
    return this.attValue('damagePer_Occup5')
  }
  get redPer_Occup1(): number {
    return this.attValue('redPer_Occup1')
  }
  get redPer_Occup2(): number {
    return this.attValue('redPer_Occup2')
  }
  get redPer_Occup3(): number {
    return this.attValue('redPer_Occup3')
  }
  get redPer_Occup4(): number {
    return this.attValue('redPer_Occup4')
  }
  get redPer_Occup5(): number {
    return this.attValue('redPer_Occup5')
  }
  get damagePer_Giant(): number {
    return this.attValue('damagePer_Giant')
  }
  get redPer_Giant(): number {
    return this.attValue('redPer_Giant')
  }
  get knockbackResistance(): number {
    return this.attValue('knockbackResistance')
  }
}
