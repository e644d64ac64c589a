/*
 * Ties a plain question to CommonDetermineTip; the strings are node names, not captions.
 */
import { Question } from '#kit'
import { CommonDetermineTip } from '#modules/tips/CommonDetermineTip.ts'

export default <Question use={CommonDetermineTip} text="richtext" ok="ok" cancel="cancel" />
