import { AppConfig } from '@/core/config/AppConfig'
import { appendParams } from '@/core/util/urls'

const longest = 30

/** The title of a shared card, cut where it would be too long. */
export function shareTitle(text?: string) {
  // An emoji counts once, and is not cut in half.
  const characters = Array.from(text ?? '')
  return characters.length > longest ? `${characters.slice(0, longest).join('')}...` : text
}

const defaultIcons = 4

/** One of the pictures for a card without a picture of its own. */
export const getDefaultShareIcon = () =>
  `${AppConfig.file_cdn}images/zuraziz/${1 + Math.floor(Math.random() * defaultIcons)}.png`

/** Names the content in a link by its encoded id. */
export const appendUrlWithEncodeId = ({ url, efid }: { url: string; efid?: string }) =>
  appendParams(url, { efid: efid || undefined })
