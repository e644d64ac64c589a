/*
 * Lays out a plain question whose text, confirm and cancel nodes are named for Alert.
 */
import { Question } from '#kit'
import { Alert } from '#modules/tips/Alert.ts'

export default <Question use={Alert} text="richtext" ok="ok" cancel="cancel" />
