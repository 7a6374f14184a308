/*
 * Draws a button and tracks both its showing and its tap. A tap is tracked first and then goes one
 * of two ways: to the `target`, or to the gift dialog for the given content. The page's `react_id`
 * goes along with either, and `track_type` marks both events.
 */
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openGiftDialog } from '@/page/growth/openGiftDialog'

type Gift = Parameters<typeof openGiftDialog>[0]

interface Props {
  contentType: Gift['type']
  contentId?: Gift['contentId']
  isCompany?: Gift['isCompany']
  data?: {
    btn_text?: string
    target?: string
    /** 2 opens the gifts, where there is no target. */
    type?: number
    track_type?: string | number
  }
}

const opensGifts = 2

const { Button, Label } = makeParts(() => ({
  Button: touchable({
    minWidth: 64,
    marginLeft: 12,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: '#1963FF',
  }),
  Label: text({ fontSize: 12, lineHeight: 16, fontWeight: '600', textAlign: 'center', color: '#FFFFFF' }),
}))

/** What a member can do next with a post that has just gone online. */
export function SubmitSuccessTips({ contentType, contentId, isCompany, data = {} }: Props) {
  const { react_id } = usePageContext()
  const { btn_text, target, type, track_type } = data

  // biome-ignore lint/correctness/useExhaustiveDependencies: another post is another showing
  useEffect(() => {
    // Sent after the first render and again when `contentId` or `track_type` changes; a new
    // `btn_text` alone sends nothing.
    trackEvent('main_feed_list.feed_card.submit_success_tips.show', { type: track_type })
  }, [contentId, track_type])

  const press = useTapOnce(() => {
    trackEvent('main_feed_list.feed_card.submit_success_tips.click', { type: track_type })
    // A target wins over the type: with both a target and type 2 the target opens. With neither,
    // the tap is tracked and nothing opens.
    if (target) openSchema(react_id, target)
    else if (type === opensGifts) openGiftDialog({ react_id, type: contentType, contentId, isCompany })
  })
  return (
    <Button activeOpacity={1} onPress={press}>
      <Label>{btn_text}</Label>
    </Button>
  )
}
