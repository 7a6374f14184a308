/*
 * Draws one benefit as a cell with an icon, an optional badge, a name and a price line, and opens
 * its address on a tap. Two independent signs of absence shape its look: a missing coloured icon
 * dims the holder, while visible set to false pales the badge and the name.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { Benefit } from '@/page/member/ios/VipCard'
import { memberColor } from '@/styles/member/memberColor'

/**
 * A width of 25% puts four cells in a row. The badge starts 26 from the left of a 40 wide icon and
 * 6 above it, so it overlaps the upper right corner.
 */
const { Cell, Holder, Icon, Badge, BadgeText, Name, Price } = makeParts((tokens, isDark) => ({
  Cell: touchable({ alignItems: 'center', width: '25%', marginTop: 16, paddingHorizontal: 2 }),
  Holder: view(
    { width: 40, height: 40, borderRadius: 20 },
    { dimmed: { backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f4f5fa', opacity: 0.6 } },
  ),
  Icon: netImage({ width: 40, height: 40, borderRadius: 20 }),
  Badge: view(
    {
      position: 'absolute',
      top: -6,
      left: 26,
      paddingHorizontal: 4,
      borderRadius: 7,
      borderBottomLeftRadius: 0,
      backgroundColor: memberColor.champagne,
    },
    { pale: { backgroundColor: tokens['common-disabled'] } },
  ),
  BadgeText: text(
    { fontSize: 10, lineHeight: 14, color: memberColor.brown },
    { pale: { color: tokens['common-primary'] } },
  ),
  Name: text(
    { marginTop: 6, fontSize: 12, lineHeight: 17, textAlign: 'center', color: tokens['common-primary'] },
    { pale: { color: tokens['common-secondary'] } },
  ),
  Price: text({
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: isDark ? tokens['common-secondary'] : '#6E727A',
  }),
}))

/** One thing that a membership is good for. */
export function BenefitCell({ benefit }: { benefit: Benefit }) {
  const page = usePageContext()
  // A benefit that does not mention visible counts as visible; only an explicit false pales it,
  // and even then the cell is still drawn.
  const { icon_v2, icon_gray_v2, name, subscript, price_prompt, visible = true, web_url } = benefit
  // An empty string falls through to the grey icon too, which a ?? would not do.
  const icon = icon_v2 || icon_gray_v2
  // Without an address the cell cannot be pressed. The badge sits inside the icon's branch, so a
  // subscript without either icon is not shown, whereas name and price do not depend on the icon.
  return (
    <Cell activeOpacity={1} disabled={!web_url} onPress={() => openSchemaThrottle(page, web_url)}>
      {icon ? (
        <>
          <Holder dimmed={!icon_v2}>
            <Icon source={{ uri: icon }} />
          </Holder>
          {subscript ? (
            <Badge pale={!visible}>
              <BadgeText pale={!visible} numberOfLines={1}>
                {subscript}
              </BadgeText>
            </Badge>
          ) : null}
        </>
      ) : null}
      {name ? <Name pale={!visible}>{name}</Name> : null}
      {price_prompt ? <Price>{price_prompt}</Price> : null}
    </Cell>
  )
}
