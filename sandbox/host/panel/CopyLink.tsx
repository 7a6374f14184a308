/*
 * Copies the address of the page and says so for a moment, or shows it in a prompt when the
 * clipboard is missing or refuses.
 */
import { useEffect, useState } from 'react'
import { Icon } from './Icon'

export function CopyLink() {
  const [copied, setCopied] = useState(false)

  useEffect(() => {
    if (!copied) return
    // The last argument is what setCopied receives, so the old label returns after 1.6 seconds.
    const timer = setTimeout(setCopied, 1600, false)
    return () => clearTimeout(timer)
  }, [copied])

  const copy = async () => {
    try {
      await navigator.clipboard.writeText(location.href)
      setCopied(true)
    } catch {
      // A page that came over plain HTTP from another machine has no clipboard.
      prompt('复制链接', location.href)
    }
  }

  return (
    <button type="button" className="plain" onClick={copy}>
      <Icon shape="link" />
      <span aria-live="polite">{copied ? '已复制' : '复制链接'}</span>
    </button>
  )
}
