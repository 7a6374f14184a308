/*
 * Keeps a draft of what is chosen in the panel and hands it over whole on confirmation. Each field
 * is a row; one that has a fetcher can open a second popup, whose answer goes into the same draft.
 * The offers around the fields read the draft too, so that the advanced search can start with it,
 * confirmed or not.
 */
import { pickBy } from 'es-toolkit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { popupHeight } from '@/components/picker/popupHeight'
import { SearchSelectPopup } from '@/components/picker/SearchSelectPopup'
import { ping_by_key } from '@/core/tracking/ping'
import { AdvancedSearchEntry } from '@/page/member/market/AdvancedSearchEntry'
import { useSelectPopup } from '@/page/member/market/useSelectPopup'
import { SearchSalesMemberBanner } from '@/page/member/SearchSalesMemberBanner'
import type { ContactSearcher } from '@/page/search/people/filter/ContactSearcher'
import { PanelFieldRow } from '@/page/search/people/filter/PanelFieldRow'
import {
  noPanelChoice,
  type PanelChoice,
  type PanelFieldName,
  panelFieldNames,
  panelFields,
  resultOf,
} from '@/page/search/people/filter/panelFields'

interface Props {
  visible: boolean
  /** What stands there when it opens. */
  choice: PanelChoice
  searcher: ContactSearcher
  keyword: string
  /**
   * Gets the whole draft, changed or not. The panel does not close itself here; that is up to the
   * receiver.
   */
  onConfirm: (choice: PanelChoice) => void
  /**
   * Also called when the member leaves for the advanced search.
   */
  onClose: () => void
}

/** All that a search for people can be narrowed by. A field for which any name will do has a view of its own. */
export function ContactFilterPanel({ visible, choice: first, searcher, keyword, onConfirm, onClose }: Props) {
  // `first` is used at mounting only, and the panel stays mounted while closed, hence the renewal
  // below.
  const [choice, setChoice] = useState(first)
  const [wasVisible, setWasVisible] = useState(visible)
  // Renews the draft in the render in which the panel opens, so the old one is not seen first.
  // `setWasVisible` has to be called as well, or the condition would stay true and the render
  // repeat without end. On closing the draft is left alone, so the fields do not change while the
  // panel leaves.
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) setChoice(first)
  }
  // `poss` is just a start value, as nothing is open until a row asks. The name is kept apart from
  // `isAsking` so that title and choice remain while the popup closes.
  const [asked, ask] = useState<PanelFieldName>('poss')
  const [isAsking, setAsking] = useState(false)
  const { title, fetcher } = panelFields[asked]

  // The cancel button serves as a reset: it empties the draft and leaves the panel open. The
  // filter outside changes only when the empty draft is confirmed.
  return (
    <PopupModal
      visible={visible}
      title="筛选"
      style={tall}
      cancelText="重置"
      closeAfterCancel={false}
      onCancel={() => setChoice(noPanelChoice)}
      // The second tap of a double tap, while it leaves.
      onOk={() => visible && onConfirm(choice)}
      onClose={onClose}
    >
      <Offers searcher={searcher} keyword={keyword} choice={choice} onLeave={onClose}>
        {panelFieldNames.map(name => (
          <PanelFieldRow
            key={name}
            field={panelFields[name]}
            chosen={choice[name]}
            onChange={chosen => setChoice({ ...choice, [name]: chosen })}
            onAsk={() => {
              ask(name)
              setAsking(true)
            }}
          />
        ))}
      </Offers>
      {fetcher ? (
        <SearchSelectPopup
          visible={isAsking}
          title={title}
          placeholder={`请选择${title}（可多选）`}
          searchPlaceholder={`请输入${title}名称`}
          fetcher={fetcher}
          value={choice[asked]}
          onSubmit={chosen => {
            setAsking(false)
            // Replaces the one field that was asked about; cancelling leaves the draft as it was.
            setChoice({ ...choice, [asked]: chosen })
          }}
          onCancel={() => setAsking(false)}
        />
      ) : null}
    </PopupModal>
  )
}

interface OffersProps extends Pick<Props, 'searcher' | 'keyword' | 'choice'> {
  onLeave: () => void
  children: React.ReactNode
}

const recordClick = (fields: object) => ping_by_key('search_more_select', fields)

/** What memberships do for a search stands around the fields. It is asked for once the panel is open. */
function Offers({ searcher, keyword, choice, onLeave, children }: OffersProps) {
  // `mode` and `isMember` serve only to choose the offers. `isSalesProspect` serves both, so it is
  // put back into `who` for the entry.
  const { mode, isMember, isSalesProspect, ...who } = searcher
  const { fallback, config } = useSelectPopup({ qiuzhi_or_zhaopin: mode, isMember, isSalesProspect })
  // Fields whose result is an empty text are dropped from the filter of the advanced search, so
  // only real choices go along.
  return (
    <ScrollView contentContainerStyle={inColumn}>
      <SearchSalesMemberBanner fallback={fallback} />
      {children}
      <AdvancedSearchEntry
        who={{ ...who, isSalesProspect, config }}
        keyword={keyword}
        filter={pickBy(resultOf(choice), value => value !== '')}
        onPing={recordClick}
        onLeave={onLeave}
      />
    </ScrollView>
  )
}

const tall = { maxHeight: popupHeight }
const inColumn = { gap: 24, paddingTop: 12, paddingBottom: 24, paddingHorizontal: 16 }
