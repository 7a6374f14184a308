/*
 * Draws a hairline and a small text beneath it, both in the link colour. The words can be
 * replaced, so a row may also use it for a tip of its own.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart, view } from '@/components/parts/Part'

const { Line, Words } = makeParts(tokens => ({
  Line: view({
    alignSelf: 'center',
    width: '95%',
    height: 0.5,
    marginBottom: 6,
    backgroundColor: tokens['common-link'],
  }),
  Words: textPart({ paddingLeft: 16, paddingBottom: 6, fontSize: 13, lineHeight: 20, color: tokens['common-link'] }),
}))

/** Stands under a text that is under review. */
export const ContentReviewNotice = ({ text = '该内容审核中，请耐心等待' }: { text?: string }) => (
  <>
    <Line />
    <Words>{text}</Words>
  </>
)
