import type { Num } from '#types'
import { DAY, HOUR, MINUTE } from '../time.ts'

export function letterAndNum(text: string): boolean {
  return /[A-Za-z0-9]/.test(text)
}

/** A long name shortened to its first characters and "...". */
export function formatName(name: string, length = 5): string {
  const letters = [...name]
  return letters.length > length ? `${letters.slice(0, length).join('')}...` : name
}

export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()
}

/** Reads a reward text, "1001:5&1002:1", as pairs of texts. */
export function formatReward(text: string): string[][] {
  return text.split('&').map(pair => pair.split(':'))
}

/** Reads bracketed groups, "[1,2][3,4]", as lists of texts. */
export function str2Array(text: Num): string[][] {
  const groups = String(text)
  return groups === ''
    ? []
    : groups
        .slice(1, -1)
        .split('][')
        .map(group => group.split(','))
}

/** Two digits at least; a countdown that has run out stands at 00. */
const two = (value: number) => String(Math.max(0, Math.floor(value))).padStart(2, '0')

/** Hours of the day, minutes and seconds: 01:02:03. */
export function timeTransitionString(seconds: number): string {
  return `${two((seconds / HOUR) % 24)}:${two((seconds / MINUTE) % 60)}:${two(seconds % 60)}`
}

/** All minutes and the seconds: 100:05. */
export function timeTransitionString1(seconds: number): string {
  return `${two(seconds / MINUTE)}:${two(seconds % 60)}`
}

/** A length of time in milliseconds: days and hours from one day on, else hours, minutes and seconds. */
export function formatDate(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / 1000)
  const days = Math.floor(seconds / DAY)
  return days > 0 ? `${days}天${two((seconds / HOUR) % 24)}时` : timeTransitionString(seconds)
}
