/*
 * Styles the head of a person's card: the avatar, a title and small grey tags. The avatar is the
 * kit's own component with a margin added.
 */
import { Avatar as KitAvatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'

/**
 * `HeaderTag` may shrink, so a long tag gives up width instead of pushing its neighbour out of the
 * row.
 */
export const PersonHeaderParts = makeParts(tokens => ({
  Header: view({ flexDirection: 'row', alignItems: 'center' }),
  Avatar: part(KitAvatar, { marginRight: 12 }),
  HeaderTitle: text({ fontSize: 15, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
  HeaderTag: view({ flexShrink: 1, paddingHorizontal: 6, borderRadius: 4, backgroundColor: tokens['tag-gray-bg'] }),
  HeaderTagText: text({ fontSize: 12, lineHeight: 20, color: tokens['common-secondary'] }),
}))
