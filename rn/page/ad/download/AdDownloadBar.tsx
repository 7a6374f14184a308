/*
 * Lays out one row for an ad's app: links to its privacy and permission pages, its name, and the
 * download button. A tap on the name or on bare parts of the bar goes to onPressCard. The links
 * and the button take their own taps, and those do not reach onPressCard as well.
 */
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { AdDownloadButton } from '@/page/ad/download/AdDownloadButton'
import type { AdDownloadOptions } from '@/page/ad/download/useAdDownload'
import type { AdRecord } from '@/page/record/ad/AdRecord'

/**
 * Left takes the width that the button leaves, and Name what the links leave within it, so a long
 * name is shortened before anything else gives way.
 */
const { Bar, Left, Link, LinkText, Separator, Name, NameText } = makeParts(tokens => ({
  Bar: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: tokens['common-border'],
  }),
  Left: view({ flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 8 }),
  Link: touchable({ height: 28, justifyContent: 'center' }),
  LinkText: text({ fontSize: 12, color: tokens['common-secondary'] }),
  Separator: view({ width: 1, height: 10, marginHorizontal: 6, backgroundColor: tokens['common-disabled'] }),
  Name: touchable({ flex: 1, height: 28, justifyContent: 'center' }),
  NameText: text({ fontSize: 12, color: tokens['common-primary'] }),
}))

interface Props extends Pick<AdDownloadOptions, 'handlePing'> {
  newAdStyle: AdRecord
  /** A tap on the ad itself. */
  onPressCard: (press: GestureResponderEvent) => void
  /** Its width, among other things. */
  style?: StyleProp<ViewStyle>
}

/** The name of the app that an ad offers, what it asks for, and its button. */
export function AdDownloadBar({ newAdStyle, handlePing, onPressCard, style }: Props) {
  // An ad without a download still draws: both links are left out and the name stays empty.
  const { app_name, privacy, user_rights } = newAdStyle.download ?? {}
  return (
    <Bar accessibilityRole="none" activeOpacity={1} style={style} onPress={onPressCard}>
      <Left>
        <AppLink text="隐私" address={privacy} />
        <AppLink text="权限" address={user_rights} />
        <Name onPress={onPressCard}>
          <NameText numberOfLines={1} ellipsizeMode="middle">
            {app_name}
          </NameText>
        </Name>
      </Left>
      <AdDownloadButton newAdStyle={newAdStyle} handlePing={handlePing} />
    </Bar>
  )
}

/**
 * The separator belongs to the link before it, so a missing address leaves no stray line. Between
 * two links lie 6 + 1 + 6 = 13 points; with 4 of hitSlop from either side, 5 remain and their
 * touch areas do not meet.
 */
const AppLink = ({ text, address }: { text: string; address?: string }) =>
  address ? (
    <>
      <Link accessibilityRole="link" hitSlop={{ left: 4, right: 4 }} onPress={() => openSchemaThrottle('', address)}>
        <LinkText>{text}</LinkText>
      </Link>
      <Separator />
    </>
  ) : null
