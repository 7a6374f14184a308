/*
 * Chooses by a card's `type` how a row that is no person is drawn. The picture and the words with
 * a button share `open` and are wrapped in a view that takes the card's show pings, while the ad
 * card is handed the whole record. A type without a case draws nothing.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { ShowPingView } from '@/core/exposure/ShowPingView'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { CustomAdCard } from '@/page/ad/CustomAdCard'
import type { SearchCustomCard } from '@/page/member/searchMarketing'
import { ContactRecLine } from '@/page/search/people/ContactRecLine'

interface Props {
  card: SearchCustomCard
  /**
   * Used by the line of text alone.
   */
  sid?: string
  /**
   * Used by the ad card alone.
   */
  index?: number
}

const { Picture, Banner, Line, Words } = makeParts(tokens => ({
  Picture: touchable({ width: '100%' }),
  Banner: netImage({ width: '100%', height: '100%' }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 16 }),
  Words: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/**
 * For a picture whose card gives no height. A height of 0 counts as given, because `??` passes
 * over only null and undefined.
 */
const usualHeight = 80

/** What stands among the people of a search and is nobody. */
export function CustomCard({ card, sid, index }: Props) {
  const page = usePageContext()
  // A card without `config` gets an empty one, so reading its pings or style gives undefined
  // instead of throwing.
  const { type, text: words = '', header, img_uri, target, style, config = {} } = card
  const open = () => {
    // Logged first, while the page the click belongs to is still in front.
    logSchema(page, config.click_pings)
    openSchemaThrottle(page, target)
  }
  switch (type) {
    case 'text':
      return <ContactRecLine text={words} header={Boolean(header)} sid={sid} />
    case 'img':
      // Without an address for the picture the row takes no space, and no show ping is set up for
      // it.
      return img_uri ? (
        <ShowPingView show_pings={config.show_pings} style={config.containerStyle}>
          <Picture style={{ height: style?.height ?? usualHeight }} accessibilityRole="link" onPress={open}>
            <Banner source={{ uri: img_uri }} resizeMode="cover" accessibilityLabel={words || '了解更多'} />
          </Picture>
        </ShowPingView>
      ) : null
    case 'text_big_btn':
      return (
        <ShowPingView show_pings={config.show_pings}>
          <Line>
            <Words>{words}</Words>
            <Button type="button_s_exact_blue_round" onClick={open}>
              去看看
            </Button>
          </Line>
        </ShowPingView>
      )
    case 'custom_adcard_zp':
      return <CustomAdCard data={card} index={index} />
    default:
      return null
  }
}
