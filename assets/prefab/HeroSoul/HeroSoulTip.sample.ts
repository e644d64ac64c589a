/*
 * Shows the soul tip once for a worn soul and once for a candidate.
 */
import { UserModel } from '#model/UserModel.ts'
import { allSouls } from '#modules/HeroSoul/owned.ts'
import type { Sample } from '#src/dev/sample.ts'
import { leader, leaderSoul, soulCase } from '#src/dev/souls.ts'

/**
 * The fallback keeps the payload an object when the leader has no souls on record.
 */
const heroSoul = () => UserModel.instance.getHeroSoul(leader()) ?? {}
/**
 * Takes the first owned soul without sub-attributes; with none such, the payload's otherSoul is
 * undefined.
 */
const bare = () => allSouls().find(({ subAttrList }) => !subAttrList.length)

export default [
  soulCase('worn', 'HEROSOULTIP', () => ({ curSoul: leaderSoul(5), heroSoul: heroSoul() })),
  soulCase('candidate', 'HEROSOULTIP', () => ({ otherSoul: bare(), heroSoul: heroSoul() })),
] satisfies Sample[]
