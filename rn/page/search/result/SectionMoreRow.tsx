/*
 * Draws the row that closes a section and decides where a press leads. The caller's `onPress`
 * comes first and may stop the rest; then a `target` is left to the link, and without one the tab
 * of `stype` is brought forward, through the page's context or by a broadcast.
 */
import { use } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { HrefLink } from '@/components/touch/HrefLink'
import { BroadcastChannelNative, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { toJson } from '@/core/host/Json'
import { SearchPageContext } from '@/page/search/SearchPageContext'
import { NotiSearchAction } from '@/page/search/searchTabs'

interface Props {
  moreText: string
  /** Opens in the place of a tab. */
  target?: string
  /** May prevent all that follows. */
  onPress?: (event: GestureResponderEvent) => void
  /** Whose tab comes to the front. */
  stype: string
  /**
   * Goes to `switchTab` alone; the broadcast does not carry it.
   */
  params?: object
  hideSeparator?: boolean
}

const { Row, Words } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Words: text({ flexShrink: 1, fontSize: 14, color: tokens['common-secondary'] }),
}))

/** The end of a section: the way to all results of its kind. */
export function SectionMoreRow({ moreText, target = '', onPress, stype, params, hideSeparator = false }: Props) {
  const { tokens } = useTheme()
  const { isDefault, switchTab } = use(SearchPageContext)
  // `onPress` has to run before the check, since `defaultPrevented` is how it says that it has
  // dealt with the press.
  const press = (event: GestureResponderEvent) => {
    onPress?.(event)
    if (target || event.defaultPrevented) return
    // With the default context there is no page to switch, so the wish is broadcast, for contacts
    // as `more_click` with the `stype` "contact".
    if (isDefault) {
      const asked = toJson({ event_name: 'more_click', stype })
      sendBroadcastAtChannel(BroadcastChannelNative, NotiSearchAction, asked)
    } else switchTab(stype, params)
  }
  return (
    <>
      {hideSeparator ? null : <SeparatorLine1 />}
      <HrefLink href={target} onPress={press}>
        <Row>
          <Words numberOfLines={1}>{moreText}</Words>
          <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
        </Row>
      </HrefLink>
    </>
  )
}
