/*
 * Shows a one-line offer of membership on a tag's page, with texts that come from useMemberBanner
 * for the type of the tag. It takes no room until there is a title, so the parent can place it
 * without asking first. A press follows the link that came with the offer, or else opens the
 * member centre.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { openMemberCentre } from '@/page/network/open/openMemberCentre'
import { bannerSource, useMemberBanner } from '@/page/network/tag/useMemberBanner'

const { Banner, Words, Way } = makeParts((tokens, isDark) => ({
  Banner: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 40,
    paddingHorizontal: 12,
    backgroundColor: isDark ? '#2E2617' : '#FFF6E6',
  }),
  Words: text({ flex: 1, fontSize: 13, color: tokens['vip-text'] }),
  Way: text({ fontSize: 13, fontWeight: '500', color: tokens['vip-text'] }),
}))

/** What a membership gives on the page of a tag, while the server offers one. */
export function TagMemberBanner({ tagType }: { tagType: string }) {
  const page = usePageContext()
  const { tokens } = useTheme()
  // The empty object stands in while there is no banner data, so the missing title alone decides
  // that nothing is drawn.
  const { title, button_text, url } = useMemberBanner({ tagType }).bannerData ?? {}
  if (!title) return null
  // A link in the data wins. Without one, or with an empty one, the member centre opens and is
  // told the source made from the tag type.
  const open = () => (url ? openSchemaThrottle(page, url) : openMemberCentre(bannerSource({ tagType })))
  return (
    <Banner activeOpacity={0.8} pressThrottle={500} onPress={open}>
      <Words numberOfLines={1}>{title}</Words>
      <Way>{button_text}</Way>
      <IconPicture kind="right" size={12} color={tokens['vip-text']} />
    </Banner>
  )
}
