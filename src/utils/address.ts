/** Web pages, and the stores of the phones. */
const OPENED = /^(https?|[a-z]*market|itms-appss?|taptap):/i

/** Whether an address that a server or a player names may be opened: none that holds a script or a file. */
export function mayOpen(address: string): boolean {
  return OPENED.test(address)
}

/** Whether nobody on the way can read what is sent to an address. */
export function isPrivate(address: string): boolean {
  if (!URL.canParse(address)) return false
  const { protocol, hostname } = new URL(address)
  return protocol === 'https:' || /^(localhost|127\.[\d.]+|\[::1\])$/.test(hostname)
}
