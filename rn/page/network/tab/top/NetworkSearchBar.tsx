/*
 * Shows search hints rolling through a bar, and opens the contact search with the hint that was
 * tapped. The hints come from `useSearchRecGuide` by way of `readHints`, with one fixed hint when
 * there are none. The display is recorded once for each mounting, through the recorder that fits
 * the UI version.
 */
import { useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { VerticalRollingView } from '@/components/carousel/VerticalRollingView'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import {
  NETWORK_V6_MODULE_MARGIN_LEFT,
  NETWORK_V6_MODULE_PADDING_BOTTOM,
  NETWORK_V6_MODULE_PADDING_TOP,
  NETWORK_V6_MODULE_SEARCH_BAR_HEIGHT,
  NETWORK_V6_MODULE_SEARCH_BAR_PADDING_TOP,
} from '@/page/network/module/moduleLayout'
import { network_ping_v7 } from '@/page/network/network_ping_v7'
import { readHints, useSearchRecGuide } from '@/page/network/tab/top/useSearchRecGuide'

/**
 * `from` goes into the record of the display and, as `fr`, to the search page.
 */
interface Props {
  /** Where it stands, for its records. */
  from: string
  style?: StyleProp<ViewStyle>
  /**
   * Left out, the version in the page's `auth_info` decides; an explicit false is kept.
   */
  isUIV6?: boolean
  /**
   * Chooses the margins of the box and the function that records the display.
   */
  isUIV7?: boolean
}

/**
 * Used for the bar, each line and the rolling view alike, so that one hint fills the view exactly.
 * Half of it makes the round ends.
 */
const height = NETWORK_V6_MODULE_SEARCH_BAR_HEIGHT

/**
 * The sign lies over the lines and lets touches through, so a tap on the icon reaches the hint
 * beneath. It ends at 12 + 12 = 24, and the text starts at 34.
 */
const { Box, Bar, Sign, Line, Hint } = makeParts((tokens, isDark) => ({
  Box: view(
    { marginTop: NETWORK_V6_MODULE_PADDING_TOP, marginHorizontal: NETWORK_V6_MODULE_MARGIN_LEFT },
    {
      isUIV7: {
        marginTop: NETWORK_V6_MODULE_SEARCH_BAR_PADDING_TOP,
        marginBottom: NETWORK_V6_MODULE_PADDING_BOTTOM,
      },
    },
  ),
  Bar: view(
    {
      minHeight: height,
      borderRadius: 4,
      overflow: 'hidden',
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FFFFFF',
    },
    { isUIV6: { borderRadius: height / 2 } },
  ),
  Sign: view({ position: 'absolute', top: 0, bottom: 0, left: 12, justifyContent: 'center', pointerEvents: 'none' }),
  Line: touchable({ minHeight: height, paddingLeft: 34, paddingRight: 12 }),
  Hint: text({ fontSize: 14, lineHeight: height, color: tokens['common-tertiary'] }),
}))

const usual = ['搜索人脉']

/** The way to the search for people. What one may look for rolls through it, as long as somebody can see it. */
export function NetworkSearchBar({ from, style, isUIV7, isUIV6 }: Props) {
  const page = usePageContext()
  const { tokens } = useTheme()
  const { entries } = useSearchRecGuide()
  const known = readHints(entries)
  // An empty list has length 0 and falls back just as an unknown one does, so the bar has a hint
  // to tap.
  const hints = known?.length ? known : usual

  const tellShow = useEffectEvent(() => {
    const record = { event_name: 'tab_main_search_bar_show', target_type: 'show', from }
    if (isUIV7) network_ping_v7(record)
    else ping(record)
  })
  // The empty list of dependencies keeps this to once; a later change of `from` or `isUIV7`
  // records nothing.
  useEffect(() => tellShow(), [])

  const open = (placeholder: string) =>
    openSchemaThrottle(page, screenRoute('SearchContactList', { placeholder, fr: from }))
  // The key is the number of hints, so going from one usual hint to five known ones mounts the
  // rolling view anew. A different list of the same length keeps the mounted view.
  return (
    <Box isUIV7={isUIV7} style={style}>
      <Bar isUIV6={isUIV6 ?? compareVersionV6(page.auth_info.version)}>
        <VerticalRollingView
          key={hints.length}
          startNow
          viewHeight={height}
          data={hints.map(content => ({ content }))}
          renderLine={({ content }) => (
            <Line activeOpacity={0.8} onPress={() => open(content)}>
              <Hint numberOfLines={1}>{content}</Hint>
            </Line>
          )}
        />
        <Sign>
          <IconPicture kind="search" size={12} color={tokens['common-tertiary']} />
        </Sign>
      </Bar>
    </Box>
  )
}
