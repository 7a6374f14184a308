import { AppConfig } from '@/core/config/AppConfig'
import { appendParams } from '@/core/util/urls'

const longest = 30

/** The title of a shared card, cut where it would be too long. */
export const shareTitle = <Text extends string | undefined>(text: Text) =>
  text && text.length > longest ? `${text.slice(0, longest)}...` : text

const defaultIcons = 4

/** One of the pictures for a card without a picture of its own. */
export const getDefaultShareIcon = () =>
  `${AppConfig.file_cdn}images/zuraziz/${1 + Math.floor(Math.random() * defaultIcons)}.png`

/** Names the content in a link by its encoded id. */
export const appendUrlWithEncodeId = ({ url, efid }: { url: string; efid?: string }) => appendParams(url, { efid })
