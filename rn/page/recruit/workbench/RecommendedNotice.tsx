/*
 * Floats a pill with the count over the list. Its absolute position takes no room from the rows,
 * and `pointerEvents: 'none'` lets touches through to them. Counts of zero or less draw nothing.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Notice, NoticeText } = makeParts(tokens => ({
  Notice: view({
    position: 'absolute',
    top: 54,
    alignSelf: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: tokens['common-blue-bg'],
    pointerEvents: 'none',
  }),
  NoticeText: text({ fontSize: 13, lineHeight: 32, color: tokens['common-blue'] }),
}))

/** Says over the list how many are new. */
export const RecommendedNotice = ({ count }: { count: number }) =>
  count > 0 ? (
    <Notice>
      <NoticeText>为你更新了{count}位推荐人才</NoticeText>
    </Notice>
  ) : null
