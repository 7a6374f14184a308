/*
 * Shows the prizes in a row that scrolls sideways, above it a link to the form for the delivery
 * address. The link is always there and can be pressed; the count of friends is checked at the
 * press. Too few friends bring a toast, enough open the form in a new page. Both answers go
 * through throttled helpers.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, scrollView, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { AppConfig } from '@/core/config/AppConfig'
import { toastThrottle } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'

interface PrizeBlock {
  entity_list?: readonly { cover?: string; title?: string }[]
  /** So many friends must have come. The server may write numbers as text. */
  achieved_number?: number | string
  /**
   * Friends who have come so far; left out, it counts as 0.
   */
  success_number?: number | string
}

const { Link, LinkText, Tiles, Tile, Cover, Title } = makeParts(tokens => ({
  Link: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 2, paddingVertical: 8 }),
  LinkText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Tiles: scrollView({ flexGrow: 0 }),
  Tile: view({ width: 108, marginRight: 8 }),
  Cover: netImage({ width: 108, height: 108, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Title: text({ marginTop: 6, fontSize: 13, lineHeight: 18, textAlign: 'center', color: tokens['common-primary'] }),
}))

/**
 * Passed as webpid to the page that holds the form; the test beside this component expects the
 * same value.
 */
const addressForm = '14pDuX2qP'

/** What members win for their friends, and where to say to whom it goes. */
export function PrizeList({
  data: { entity_list = [], achieved_number = 0, success_number = 0 },
}: {
  /**
   * The defaults stand in for undefined fields only, so a block without entity_list draws an empty
   * row.
   */
  data: PrizeBlock
}) {
  const { tokens } = useTheme()
  const { react_id } = usePageContext()
  // Both sides are made numbers, because two texts would be compared letter by letter: '9' < '10'
  // is false, and nine friends of ten would open the form. Equal counts are enough, so 3 of 3
  // opens it. With neither field given, 0 < 0 is false and the form opens too.
  const openAddress = () =>
    Number(success_number) < Number(achieved_number)
      ? toastThrottle('完成邀请再来填写地址吧～')
      : openSchemaThrottle(react_id, appendParams(`${AppConfig.node}usual_page`, { webpid: addressForm }))
  return (
    <>
      <Link onPress={openAddress}>
        <LinkText>填写收货地址</LinkText>
        <IconPicture kind="right" size={12} color={tokens['common-secondary']} />
      </Link>
      <Tiles horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false}>
        {entity_list.map(({ cover, title }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: prizes have no ids, and stay where they are
          <Tile key={index}>
            <Cover source={{ uri: cover }} />
            <Title numberOfLines={1}>{title}</Title>
          </Tile>
        ))}
      </Tiles>
    </>
  )
}
