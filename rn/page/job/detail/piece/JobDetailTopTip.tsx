/*
 * Shows a one-line tip above a job that leads to a settings page. Whether the job is the viewer's
 * own decides both the words and the target: the resume filter for an owner, the private job
 * search settings for anybody else. The whole strip can be tapped, and the underlined words at its
 * end only mark it as a link. The strip's parts are exported for use elsewhere.
 */
import { OneLine } from '@/components/layout/OneLine'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  context: Pick<PageContextValue, 'react_id'>
  /**
   * Left out, it counts as false, so the viewer gets the tip for visitors.
   */
  isMyJob?: boolean
  ejid: string
  /** Resumes that do not fit are kept from the owner of the job. */
  isFilterOpened?: boolean
}

export { OneLine }

/**
 * The yellow and brown are defaults for the light theme. Both parts accept a colour of their own,
 * which is how the tip below gets its blue text.
 */
export const { TopTipContainer, TopTipText } = makeParts((tokens, isDark) => ({
  TopTipContainer: part(
    OneLine,
    {
      justifyContent: 'center',
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 8,
      backgroundColor: isDark ? tokens['bg-card'] : '#fffde5',
    },
    { backgroundColor: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  TopTipText: text(
    { flexShrink: 1, fontSize: 12, lineHeight: 17, color: isDark ? tokens['vip-text'] : '#9e6729' },
    { color: (color: string) => ({ color }), underline: { textDecorationLine: 'underline' } },
  ),
}))

/**
 * Used in both themes, and given to the outer and the inner text alike.
 */
const blue = '#3375FF'

/** Above a job: its owner may filter resumes, anybody else may be found by companies. */
export function JobDetailTopTip({ context, isMyJob = false, ejid, isFilterOpened = false }: Props) {
  // `isFilterOpened` matters only to the owner. With both flags true the strip reads
  // '已开启简历过滤，去设置'; with `isMyJob` false the first branch wins whatever the filter is. The texts
  // end in a comma because the link words follow directly.
  const words = !isMyJob
    ? '设置私密求职意向，让高薪职位主动找到你，'
    : isFilterOpened
      ? '已开启简历过滤，'
      : '开启简历过滤，自动滤除低匹配度简历，'
  // Branches on the same flag as the words, so text and target have to be changed together. Only
  // the owner's page needs the `ejid`, as the filter belongs to one job; the other screen is about
  // the member.
  const open = useTapOnce(() =>
    isMyJob
      ? openNodePage('jobs/b/resume_filter', { fr: 'profession_resume_fillter', ejid })
      : openSchema(context, screenRoute('SetHunting', { fr: 'job_detail' })),
  )
  return (
    <KTTouchableOpacity onPress={open}>
      <TopTipContainer>
        <TopTipText color={blue}>
          {words}
          <TopTipText color={blue} underline>
            去设置
          </TopTipText>
        </TopTipText>
      </TopTipContainer>
    </KTTouchableOpacity>
  )
}
