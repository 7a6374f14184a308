/*
 * Stands above the recommended leads while no word has been entered. One request brings the
 * recommended words and the tracking entries, whereas the history and what becomes of a chosen
 * word belong to the parent. Tags of the first two sections go back through onSearch, and those of
 * the third open the contacts which that entry has found.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { useMemberState } from '@/page/member/useMemberState'
import { isSellingMember } from '@/page/network/sale/isSellingMember'
import { toContacts, toSettingsList } from '@/page/network/sale/leadSearch'
import { SaleMemberPromoEntry } from '@/page/network/sale/SaleMemberPromoEntry'
import { fetchLeadHome } from '@/page/network/sale/search/leadLists'
import { SearchTagSection } from '@/page/network/sale/search/SearchTagSection'

interface Props {
  history: readonly string[]
  onSearch: (word: string) => void
  onForget: (word: string) => void
}

/**
 * Goes along as fr to the promo entry, the contacts page and the settings list, so the three name
 * the same origin.
 */
const from = 'sale_lead_home'

const { Sections, Promo, More, Heading } = makeParts(tokens => ({
  Sections: view({ paddingBottom: 16 }),
  Promo: view({ marginTop: 12, marginHorizontal: 16 }),
  More: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
  Heading: text({
    marginTop: 20,
    marginHorizontal: 16,
    fontSize: 15,
    fontWeight: '600',
    lineHeight: 21,
    color: tokens['common-primary'],
  }),
}))
const { All } = makeParts(() => ({ All: touchable({}) }))

/** What there is before a word: earlier ones, others to try, and what is being tracked. */
export function LeadHomeHeader({ history, onSearch, onForget }: Props) {
  const { data } = useRecord({ fetcher: () => fetchLeadHome() })
  const { mem_id, mem_st, isLoading } = useMemberState()
  // There are three states: undefined while membership is loading, then true or false. The promo
  // waits for a plain false, so a selling member doesn't see it flash by during loading.
  const isSelling = isLoading ? undefined : isSellingMember(mem_id, mem_st)
  const { recommend = [], settings = [] } = data ?? {}
  // Keeps repeated names, because a position here has to be the same position in settings. With
  // names A, B, B, C the tags are A, B, C, and a tap on C finds index 3 and so the right id; an
  // index into the shortened list would give 2.
  const names = settings.map(({ name }) => name)
  return (
    <Sections>
      {isSelling === false ? (
        <Promo>
          <SaleMemberPromoEntry fr={from} />
        </Promo>
      ) : null}
      <SearchTagSection title="搜索历史" tags={history} onPress={onSearch} onDelete={onForget} />
      <SearchTagSection title="搜索推荐" tags={[...new Set(recommend)]} onPress={onSearch} />
      <SearchTagSection
        title="线索追踪"
        tags={[...new Set(names)]}
        onPress={name => toContacts(settings[names.indexOf(name)]?.id, from)}
        right={
          <All hitSlop={10} pressThrottle={500} onPress={() => toSettingsList(from)}>
            <More>全部</More>
          </All>
        }
      />
      <Heading accessibilityRole="header">为你推荐</Heading>
    </Sections>
  )
}
