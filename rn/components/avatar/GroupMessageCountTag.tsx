/*
 * Shows a count with a small arrow after it. A count of 0 draws nothing, just as a missing one
 * does.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/**
 * The text and the icon each take their colour separately, so both read it from here.
 */
const grey = '#999EAA'

const { Row, Count } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Count: text({ marginRight: 2, fontSize: 13, lineHeight: 18, color: grey }),
}))

/** How many messages were merged into one. */
export const GroupMessageCountTag = ({ count }: { count?: number }) =>
  count ? (
    <Row>
      <Count>{count}条</Count>
      <IconPicture kind="right" size={10} color={grey} />
    </Row>
  ) : null
