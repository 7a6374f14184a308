/*
 * Shows a banner that leads to the rights of creators, unless it was closed in the last thirty
 * days. The time of closing lies in CreatorContentStorage: the effect reads it once on mount, and
 * close writes it.
 */
import { useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KTNative } from '@/core/bridge/KTNative'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CreatorContentStorage } from '@/page/content/creator/spread/CreatorContentStorage'
import { EntryLine, EntryRow, EntryTag, EntryTitle, EntryWords } from '@/page/content/creator/spread/entryParts'

interface Props {
  style?: StyleProp<ViewStyle>
}

const { Look, Close } = makeParts(tokens => ({
  Look: text({ marginHorizontal: 8, fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
  Close: touchable({}),
}))

/**
 * Widens the touch area of the small cross: with an icon of 14 it is 10 + 14 + 20 = 44 wide and 20
 * + 14 + 20 = 54 high.
 */
const reach = { top: 20, right: 20, bottom: 20, left: 10 }

/** Invites to the rights of creators, until it is closed: then it rests for thirty days. */
export function CreatorEquityBanner({ style }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  // Hidden until the storage has answered, so a banner that was closed lately doesn't flash up
  // first.
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    let isGone = false
    // An answer that comes after unmounting is dropped. Closed 29 days ago, the banner stays
    // hidden; from 30 days on, or if it was never closed, it shows.
    CreatorContentStorage.isLastEquityCloseUnder30day().then(wasClosed => isGone || setShown(!wasClosed))
    return () => {
      isGone = true
    }
  }, [])

  const open = useTapOnce(() => KTNative.openRNPage(context, 'CreatorSpreadFeeds'))
  const close = () => {
    // Hides at once, without waiting for the time to be saved.
    setShown(false)
    CreatorContentStorage.saveLastEquityCloseTime()
  }
  if (!isShown) return null
  return (
    <EntryRow accessibilityRole="none" activeOpacity={0.8} onPress={open} style={style}>
      <EntryTag>权益</EntryTag>
      <EntryWords>
        <EntryTitle numberOfLines={1}>创作者等级权益</EntryTitle>
        <EntryLine numberOfLines={1}>Lv1即可解锁【内容加量曝光权益】</EntryLine>
      </EntryWords>
      <Look>查看</Look>
      <Close accessibilityLabel="关闭" hitSlop={reach} onPress={close}>
        <IconPicture kind="close" size={14} color={tokens['common-tertiary']} />
      </Close>
    </EntryRow>
  )
}
