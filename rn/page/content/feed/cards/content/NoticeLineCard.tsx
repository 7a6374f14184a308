/*
 * Draws one or two centred lines from the item's style38 block on a transparent ground. It uses
 * the frame's form without a press and hides the not-interested control, so the lines are only
 * there to be read.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { OlderCardFrame, type OlderCardProps } from '@/page/content/feed/cards/content/OlderCardFrame'

const { Lines, Line } = makeParts((tokens, isDark) => ({
  Lines: view({ alignItems: 'center', justifyContent: 'center', gap: 23, paddingVertical: 23, paddingHorizontal: 16 }),
  Line: part(DrefLegacyText, {
    fontSize: 14,
    fontFamily: 'PingFangSC-Regular',
    color: isDark ? tokens['common-tertiary'] : '#B1B6C1',
  }),
}))

const onPage = { backgroundColor: 'transparent' }

/** One or two quiet lines between the cards of a list. */
export function NoticeLineCard({ data, idx }: OlderCardProps) {
  const { rich_text, text, rich_text2 } = data.style38 ?? {}
  const first = (rich_text || text)?.trim()
  // The second line never stands alone: when the first is missing or blank the card draws nothing,
  // whatever rich_text2 holds.
  if (!first) return null

  const second = rich_text2?.trim()
  const renderContentWithoutTouchable = () => (
    <Lines>
      <Line text={first} numberOfLines={1} />
      {second ? <Line text={second} numberOfLines={1} /> : null}
    </Lines>
  )
  return <OlderCardFrame {...{ data, idx, renderContentWithoutTouchable }} hidesUnwill style={onPage} />
}
