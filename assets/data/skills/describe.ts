/*
 * Puts skills into Chinese sentences, one text for each level. Every line becomes a sentence made
 * of its effects' own words, which are then joined and trimmed of repetition. The compiler also
 * uses the helpers here for a treasure's changes and for the list of held effects.
 */
import { type Line, linesOf, type Skill } from './skill.ts'
import { self } from './targets.ts'
import { terms } from './terms.ts'

/** What each level of a skill does, in words. */
export function describe(skill: Skill): string[] {
  return skill.power.map((_, level) => {
    const sentences = linesOf(skill, level).map(describeLine).join('；')
    const text = `${[skill.intro, sentences].filter(Boolean).join('，')}。`
    return skill.linksTerms ? text : spellOutTerms(text)
  })
}

/** What a description says that an earlier one didn't. */
export function changedClauses(before: string, after: string): string {
  const clausesOf = (text: string) => text.split(/[，；。]/)
  const known = new Set(clausesOf(before))
  // The closing 。 leaves an empty clause in both texts, so it is filtered out as known.
  return clausesOf(after)
    .filter(clause => !known.has(clause))
    .join('，')
    .replace(/^并/, '')
}

export function spellOutTerms(text: string): string {
  return text.replace(/\{(\w+)\}/g, (_, key: string) => terms[key]?.[0] ?? key)
}

const DURATION = /，持续[\d.]+秒$/

function describeLine({ trigger, target, effects }: Line): string {
  const again = target === self ? self.words : '其'
  const clauses = effects
    .map(({ words }, index) => (index ? words(again) : leaveOutSelf(words(target.words))))
    // Neighbours that last equally long say so once.
    .map((clause, index, all) => {
      // The comma is part of the match, so 8秒 is not mistaken for the end of 18秒. `all` still
      // holds the untrimmed clauses, so a run of three equal durations keeps just the last.
      const duration = DURATION.exec(clause)?.[0]
      return duration && all[index + 1]?.endsWith(duration) ? clause.replace(DURATION, '') : clause
    })
  if (clauses.length > 1) clauses.push(`并${clauses.pop()}`)
  const limit = trigger?.cooldown ? `，每${trigger.cooldown}秒最多一次` : ''
  return [trigger?.words, ...clauses].filter(Boolean).join('，') + limit
}

/** "攻击力提高9%" reads better than "使自身攻击力提高9%". */
function leaveOutSelf(clause: string): string {
  return clause.replace(/^为自身加上自己/, '获得').replace(/^[使为]自身的?/, '')
}
