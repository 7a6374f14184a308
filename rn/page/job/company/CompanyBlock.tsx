/*
 * Draws a company with its logo, name, facts and a hint on the right, and opens its page on a tap.
 * One entry of EVALUTE_ACTION_MAP supplies both the hint's action and the tab to open, so what is
 * promised and what is opened come from the same choice.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { companySource, EVALUTE_ACTION_MAP } from '@/page/job/company/companyTabs'
import type { CompanyInfo } from '@/page/job/company/HiringCompany'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'

interface Props {
  /**
   * May be missing: the name and facts are then blank and the count is 0, while the tap still
   * works, as it relies on `webcid`.
   */
  company?: CompanyInfo
  webcid: string | number
  /** The job that is shown with it. */
  ejid?: string
  /**
   * Used for the `fr` value of the opened page and not for the layout.
   */
  pageAB: number
  is_evaluate_tab: boolean
  is_has_job: boolean
}

/**
 * Name may shrink and Honor may not, so a long name is cut first and the badge keeps its width, up
 * to 90. The badge has its own colours for dark mode, since they are not taken from the tokens.
 */
const { Block, Lines, NameLine, Name, Honor, Facts, More } = makeParts((tokens, isDark) => ({
  Block: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Lines: view({ flex: 1, gap: 2 }),
  NameLine: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Name: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Honor: text({
    flexShrink: 0,
    overflow: 'hidden',
    maxWidth: 90,
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 11,
    lineHeight: 16,
    color: tokens['vip-text'],
    backgroundColor: isDark ? '#33291A' : '#FFF3DC',
  }),
  Facts: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  More: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A company in a list, and the way to its page. */
export function CompanyBlock({ company = {}, webcid, ejid, pageAB, is_evaluate_tab, is_has_job }: Props) {
  const page = usePageContext()
  const { name, stdname, clogo, stage, people, industry, jobs_cnt = 0, honor } = company
  // Entry 0 needs both a tab that is not for evaluation and a company with a job; the other three
  // combinations take entry 1.
  const { action, default_tab } = EVALUTE_ACTION_MAP[is_evaluate_tab || !is_has_job ? 1 : 0]
  const open = () => openRNPage(page, 'CompanyIndex', { webcid, default_tab, ejid, fr: companySource(pageAB) })
  // useTapOnce is a hook called within the markup, so no early return may be placed above it.
  // Missing facts leave no stray dot: without a stage, 100人 and 互联网 give "100人·互联网".
  return (
    <Block activeOpacity={0.8} onPress={useTapOnce(open)}>
      <Avatar uri={clogo} errorUrl={DEFAULT_CLOGO} size={44} shape="square" border resizeMode="contain" />
      <Lines>
        <NameLine>
          <Name numberOfLines={1}>{name || stdname}</Name>
          {honor ? <Honor numberOfLines={1}>{honor}</Honor> : null}
        </NameLine>
        <Facts numberOfLines={1}>{[stage, people, industry].filter(Boolean).join('·')}</Facts>
      </Lines>
      <More>{action === 'go_review' ? '看点评' : `${jobs_cnt}个职位`}</More>
      <EntryArrow />
    </Block>
  )
}
