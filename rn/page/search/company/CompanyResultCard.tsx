/*
 * Draws a company from the results and leads the taps on its parts to the actions of
 * `companyActions`. The name, follow state, ranking and summary are read through `watchRecord` in
 * an observer, so the card can follow changes to the shared record. Below the card stands either
 * the AI summary or the selected reviews, never both, as `shouldHideSelectContentForAISummary`
 * decides. Openings wrapped in `then` tell the owner of the card first, through `onPress`.
 */
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CompanyCard } from '@/page/company/CompanyCard'
import { CompanyShortcutTabs } from '@/page/company/CompanyShortcutTabs'
import { Tab_LIST } from '@/page/company/companyShortcuts'
import { companyActions } from '@/page/search/company/companyActions'
import { companyLine } from '@/page/search/company/companyTexts'
import { SelectedReviews } from '@/page/search/company/SelectedReviews'
import type { CompanyResult } from '@/page/search/request/searchRecords'
import { SearchPageContext } from '@/page/search/SearchPageContext'
import { AISummaryBlock } from '@/page/search/summary/AISummaryBlock'
import { shouldHideSelectContentForAISummary } from '@/page/search/summary/aiSummary'

interface CompanyResultCardProps {
  company: CompanyResult
  /** Which of its tabs a tap opens. */
  tab?: number
  /**
   * Goes to the actions, which are made for this search.
   */
  sid?: string
  /** The tap was on the card or on something in it. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * The ranking may be as wide as the card but no wider, and its text shrinks, so a long one is cut
 * to a line and the arrow behind it stays visible.
 */
const { Frame, Ranking, RankingText, Summary } = makeParts(tokens => ({
  Frame: view({ overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Ranking: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    maxWidth: '100%',
    marginBottom: 12,
    // In line with the company's name.
    paddingRight: 16,
    paddingLeft: 72,
  }),
  RankingText: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['vip-text'] }),
  Summary: view({ paddingBottom: 14, paddingHorizontal: 16 }),
}))

/** A company that was found: how many members work there, the ways into its page, its ranking, what is said about it. */
export const CompanyResultCard = observer(function CompanyResultCard({
  company,
  tab,
  sid,
  onPress,
  style,
}: CompanyResultCardProps) {
  const page = usePageContext()
  const { tokens } = useTheme()
  // Decides what a tap on the collapsed summary does: the default context has no tabs to switch,
  // so no handler is given there.
  const search = use(SearchPageContext)
  // A record without a follow state counts as 0.
  const { highlightCompanyName, brand_text, company_search_geo, concern_status = 0 } = watchRecord(company)
  // Without `company_search_geo` the summary is undefined, and the check below has to cope with
  // that.
  const { ai_summary } = company_search_geo ?? {}
  // Built anew with each draw, so the actions hold the present page, company and `sid`.
  const actions = companyActions(page, company, sid)
  // Wraps an action so that `onPress` runs before it, while the card is still in front, and passes
  // the arguments through: `then(actions.openTab)({ id: 2 })` calls `onPress()` and then
  // `openTab({ id: 2 })`. `follow` is handed over without this wrapper, since it opens nothing,
  // and so it does not call `onPress`. The card itself compares `tab` with undefined, so that tab
  // 0 is opened like any other.
  const then =
    <Args extends unknown[]>(open: (...args: Args) => unknown) =>
    (...args: Args) => {
      onPress?.()
      open(...args)
    }
  // The guard goes around the whole wrapper, so a tap it holds back does not reach `onPress`
  // either. Both hooks stand here and not beside their elements, because hooks must run in each
  // draw, even when there is no ranking.
  const openRanking = useTapOnce(then(actions.openRanking))
  const openTab = useTapOnce(then(actions.openTab))
  return (
    <Frame style={style}>
      <CompanyCard
        company={company}
        markedName={highlightCompanyName}
        bottomText={companyLine(company)}
        concernStatus={concern_status}
        clickConcernCallback={actions.follow}
        clickCompanyCallback={then(() => (tab === undefined ? actions.openPage() : actions.openTab({ id: tab })))}
      />
      {brand_text ? (
        <Ranking hitSlop={6} onPress={openRanking}>
          <RankingText numberOfLines={1}>{brand_text}</RankingText>
          <IconPicture kind="right" size={10} color={tokens['vip-text']} />
        </Ranking>
      ) : null}
      {shouldHideSelectContentForAISummary(ai_summary) ? (
        <Summary>
          <AISummaryBlock
            summary={ai_summary}
            collapsedLines={3}
            onCollapsedPress={search.isDefault ? undefined : () => search.switchTab('community')}
          />
        </Summary>
      ) : (
        <SelectedReviews company={company} onPress={then(actions.openReviews)} />
      )}
      <CompanyShortcutTabs tabList={Tab_LIST} clickCallback={openTab} />
    </Frame>
  )
})
