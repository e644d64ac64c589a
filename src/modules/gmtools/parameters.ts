/** Reads rows of the form `key: value` as the parameters of a request. Throws for a row without a colon. */
export function parseParameters(rows: readonly string[]): Record<string, unknown> {
  const entries = rows.flatMap((row, index) => {
    if (!row.trim()) return []
    const colon = row.indexOf(':')
    if (colon < 0) throw new Error(`参数 ${index + 1} 格式错误，缺少冒号分隔符`)
    return [[unquoted(row.slice(0, colon).trim()), parseValue(row.slice(colon + 1).trim())] as const]
  })
  // This makes own properties of all keys, "__proto__" too.
  return Object.fromEntries(entries)
}

const unquoted = (text: string) => text.replace(/^"(.*)"$/s, '$1')

function parseValue(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return unquoted(text)
  }
}
