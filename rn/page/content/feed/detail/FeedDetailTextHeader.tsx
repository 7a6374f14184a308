/*
 * Draws a short form of a post: author row, then title, text and place, indented to stand under
 * the name. The parts are themed through makeParts, and each one is left out when its field is
 * empty.
 */
import type { ComponentProps } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { FeedUserRow } from '@/page/content/feed/cards/header/FeedUserRow'
import { CardText } from '@/page/post/blocks/text/CardText'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'

interface Props {
  feed?: {
    /** Who wrote it. */
    u?: ComponentProps<typeof FeedUserRow>['u']
    title?: string
    text?: string
    /** Where it was written. */
    ip_loc?: string
    /**
     * May come as 0 or 1 as well as a boolean, so it is converted before it decides about the
     * icon.
     */
    is_job_qa?: boolean | number
  } | null
}

const { Ground, UnderName, Place } = makeParts((tokens, isDark) => ({
  Ground: view({ paddingHorizontal: 16, paddingBottom: 16, backgroundColor: isDark ? tokens['bg-card'] : '#F8F8FA' }),
  // The avatar stands before the name.
  UnderName: view({ gap: 6, marginTop: 8, marginLeft: 34 }),
  Place: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A post in short, above what belongs to it. */
export function FeedDetailTextHeader({ feed }: Props) {
  const { u, title, text: written, ip_loc, is_job_qa } = feed ?? {}
  // Author and place alone are not enough to draw anything; a null feed ends here too, as all its
  // fields are undefined.
  if (!title && !written) return null
  return (
    <Ground>
      <FeedUserRow u={u ?? {}} />
      <UnderName>
        {title ? <TitleCore title={title} displayIcon={Boolean(is_job_qa)} numberOfLines={0} /> : null}
        {written ? <CardText text={written.trim()} fontSize={16} lineSpace={3} numberOfLines={0} /> : null}
        {ip_loc ? <Place>{`发布于 ${ip_loc}`}</Place> : null}
      </UnderName>
    </Ground>
  )
}
