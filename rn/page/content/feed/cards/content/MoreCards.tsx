/*
 * Draws a centred line with the number of cards still hidden, and leaves the revealing to the
 * caller's onPress.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ShowPingView } from '@/core/exposure/ShowPingView'

interface Props {
  /** How many cards are not shown. */
  rest: number
  more_show_pings?: readonly string[]
  onPress: () => void
}

const { MoreWrap, MoreTxt } = makeParts(tokens => ({
  MoreWrap: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    height: 40,
    marginBottom: -8,
  }),
  MoreTxt: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Shows the cards that are left. */
export function MoreCards({ rest, more_show_pings, onPress }: Props) {
  const { tokens } = useTheme()
  // With nothing left there is no line and no ShowPingView, so more_show_pings are not handed on
  // either. The theme hook has to stay above this return, because hooks must run in the same order
  // on each render.
  if (rest === 0) return null
  return (
    <ShowPingView show_pings={more_show_pings}>
      <MoreWrap activeOpacity={1} onPress={onPress}>
        <MoreTxt>{`查看余下${rest}篇`}</MoreTxt>
        <IconPicture kind="down" size={14} color={tokens['common-tertiary']} />
      </MoreWrap>
    </ShowPingView>
  )
}
