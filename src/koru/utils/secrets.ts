/** The session key's value after its name, as JSON, as a query value or percent-encoded. */
const SESSION = /(gameSessionKey(?:\\?"|%22)?\s*(?:[:=]|%3A|%3D)\s*(?:\\?"|%22)?)(?:(?!%22|%2C|%7D)[^\s"\\&,}])+/gi

/** The text without the session keys in it: for whatever a person may read, copy or send on. */
export function maskSecrets(text: string): string {
  return text.replace(SESSION, '$1***')
}
