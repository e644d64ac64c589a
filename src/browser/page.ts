import { log } from '#engine'

/** Browsers offer the clipboard only on safe addresses; the old way works everywhere. */
export function copyText(text: string): void {
  const byHand = () => {
    const field = document.createElement('textarea')
    field.value = text
    document.body.append(field)
    field.select()
    if (!document.execCommand('copy')) log.warn('the text could not be copied')
    field.remove()
  }
  if (navigator.clipboard) navigator.clipboard.writeText(text).catch(byHand)
  else byHand()
}

/** In another tab, and only what is a web address. */
export function openAddress(url: string): void {
  const address = URL.canParse(url, location.href) ? new URL(url, location.href) : undefined
  if (address && /^https?:$/.test(address.protocol)) window.open(address.href, '_blank', 'noopener')
  else log.warn(`"${url}" is no web address`)
}
