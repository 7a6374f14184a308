/*
 * A button opens the share panel; a choice there is tracked, closes the panel and is then handled
 * in one of two ways. With clickShareIcon the caller gets the chosen entry, otherwise a link card
 * goes to shareToChannel. The only state kept here is whether the panel is open.
 */
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import type { ShareEntry } from '@/core/share/ShareConfig'
import { shareToChannel } from '@/core/share/shareToChannel'
import { trackEvent } from '@/core/tracking/trackEvent'
import { SharePanel } from '@/page/post/bar/share/SharePanel'

/** A link card, and what goes into a post beside it. */
interface SharePayload {
  shareData?: { card_url: string }
  extraShareData?: object
}

interface Props {
  trackName: string
  trackParams?: object
  /** Where to share, and below it what stays with us. */
  icons: readonly (readonly ShareEntry[])[]
  /** Takes the choice. Without it the board shares a card. */
  clickShareIcon?: (entry: ShareEntry) => void
  shareData?: SharePayload['shareData']
  /**
   * Asked at the moment of the choice, so the card can differ from channel to channel.
   */
  resolveSharePayload?: (channel: ShareEntry['id']) => SharePayload
}

const { Entry } = makeParts(tokens => ({
  Entry: touchable({ width: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: tokens['bg-card'] }),
}))

/** The button that opens the channels of a tab, and these. */
export function HotShareBoard({ trackName, trackParams, icons, clickShareIcon, ...card }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  const [isOpen, setOpen] = useState(false)
  // Only the first two rows reach the panel; a missing second row arrives there as undefined.
  const [share_options, function_options] = icons

  const share = ({ id }: ShareEntry) => {
    // What the resolver gives for this channel goes before the shareData prop, which steps in when
    // there is no resolver or its shareData is undefined. The extra data comes from the resolver
    // alone.
    const { shareData = card.shareData, extraShareData } = card.resolveSharePayload?.(id) ?? {}
    // With no card from either source the panel has closed and nothing is shared.
    if (shareData) shareToChannel(react_id, shareData, id, undefined, extraShareData)
  }
  const choose = (entry: ShareEntry) => {
    trackEvent(`${trackName}.click`, { ...trackParams, channel: entry.id })
    setOpen(false)
    if (clickShareIcon) clickShareIcon(entry)
    else share(entry)
  }
  return (
    <>
      <Entry accessibilityLabel="分享榜单" onPress={() => setOpen(true)}>
        <IconPicture kind="share" size={20} color={tokens['common-primary']} />
      </Entry>
      <SharePanel
        visible={isOpen}
        data={{ share_options, function_options }}
        onChoose={choose}
        onClose={() => setOpen(false)}
      />
    </>
  )
}
