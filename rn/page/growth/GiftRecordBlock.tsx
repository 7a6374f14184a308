import { Fragment } from 'react'
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { GiftGiver } from '@/page/growth/getContentGiftRecord'
import { openGiftDialog } from '@/page/growth/openGiftDialog'
import gift from '@/resource/kit/emoji/gift.png'

interface Props {
  /** The reader wrote it: nobody gives gifts to himself. */
  isOwner?: boolean | number
  /** Five places at least, of which the empty ones are still free. */
  recordUser?: readonly GiftGiver[]
  giftCount?: number
  type: 'realname' | 'gossip'
  contentId?: number | string
  isCompany?: boolean | number
  scene?: string
  /** A gift was given from here. */
  sendGiftSuccess?: () => void
  /** It lies on the ground of the page, not on that of cards. */
  onPage?: boolean
  style?: StyleProp<ViewStyle>
}

const { Row, Givers, Giver, Free, FreeSign, Count } = makeParts(tokens => ({
  Row: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 16,
      paddingVertical: 10,
      backgroundColor: tokens['bg-card'],
    },
    { onPage: { backgroundColor: tokens['bg-page'] } },
  ),
  // On a narrow screen the last places fall into a second row, which is not seen.
  Givers: view({ flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, height: 28, overflow: 'hidden' }),
  Giver: part(Avatar, { marginRight: 4 }),
  Free: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 28,
      height: 28,
      marginRight: 4,
      borderRadius: 14,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { onPage: { backgroundColor: tokens['bg-card'] } },
  ),
  FreeSign: image({ width: 14, height: 14, opacity: 0.35 }),
  Count: text({ flexGrow: 1, marginHorizontal: 6, fontSize: 12, color: tokens['common-secondary'] }),
}))

/** One place less on a narrow phone, or the words would stand apart from the places. */
const placesIn = (width: number) => (width < 360 ? 4 : 5)

/** Who gave gifts for a post, and the way to give one. */
export function GiftRecordBlock({ isOwner, recordUser = [], giftCount = 0, onPage, ...props }: Props) {
  const { sendGiftSuccess, style, ...dialog } = props
  const { react_id } = usePageContext()
  const { width } = useWindowDimensions()
  const give = useTapOnce(() =>
    openGiftDialog({ react_id, ...dialog, callback: ({ send_success }) => send_success && sendGiftSuccess?.() }),
  )

  return (
    <Row onPage={onPage} style={style}>
      <Givers>
        {recordUser.slice(0, placesIn(width)).map(({ id, name, avatar }, place) => (
          <Fragment
            // biome-ignore lint/suspicious/noArrayIndexKey: it is the place that counts, and free ones are alike
            key={place}
          >
            {id === undefined ? (
              <Free onPage={onPage}>
                <FreeSign source={gift} />
              </Free>
            ) : (
              <Giver uri={avatar} size={28} shape="round" border accessibilityLabel={name} />
            )}
          </Fragment>
        ))}
      </Givers>
      <Count numberOfLines={1}>{giftCount > 0 ? `${giftCount} 份礼物` : '还没有礼物'}</Count>
      {isOwner ? null : (
        <Button type={onPage ? 'button_xs_exact_white_round' : 'button_xs_exact_gray_round'} onPress={give}>
          送礼物
        </Button>
      )}
    </Row>
  )
}
