/** A version becomes part of addresses and folders: numbers with dots between them, and nothing else. */
export function isVersion(text: string): boolean {
  return /^\d+(\.\d+)*$/.test(text)
}

/** Part by part as numbers: 1.0.25 is older than 1.1.0. What is no version is neither older nor newer. */
export function isOlder(version: string, than: string): boolean {
  if (!isVersion(version) || !isVersion(than)) return false
  const parts = version.split('.').map(Number)
  const others = than.split('.').map(Number)
  for (let i = 0; i < Math.max(parts.length, others.length); i++) {
    const ahead = (parts[i] ?? 0) - (others[i] ?? 0)
    if (ahead) return ahead < 0
  }
  return false
}
