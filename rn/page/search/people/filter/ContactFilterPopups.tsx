/*
 * Mounts the popups of the tabs and decides whether a choice may be applied. A choice comes in
 * through `choose` from a tab or through `confirm` from the panel. If it is allowed, it is merged
 * into the filter and reported; if it needs a membership, it is kept in `wanted` and the member
 * centre opens instead. The panel shows `wanted` before the filter, so a refused choice is still
 * there on return.
 */
import { omit, pick } from 'es-toolkit'
import { useState } from 'react'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { useRecord } from '@/core/list/useRecord'
import { afterSheet } from '@/core/message/afterSheet'
import { usePageContext } from '@/core/page/PageContext'
import { useUserIntention } from '@/page/member/useUserIntention'
import type { ContactFilterBarProps } from '@/page/search/people/filter/ContactFilterBar'
import { ContactFilterPanel } from '@/page/search/people/filter/ContactFilterPanel'
import type { ContactSearcher } from '@/page/search/people/filter/ContactSearcher'
import { ContactTabPopup } from '@/page/search/people/filter/ContactTabPopup'
import { fetchLocationsAndProfessions } from '@/page/search/people/filter/contactFilterRequests'
import { type ContactTab, VIP_TABS } from '@/page/search/people/filter/contactOptions'
import { levelTabs } from '@/page/search/people/filter/contactTabs'
import { openMemberCentre } from '@/page/search/people/filter/openMemberCentre'
import {
  choiceIn,
  chosenIn,
  fieldOf,
  type PanelChoice,
  resultOf,
  withFields,
} from '@/page/search/people/filter/panelFields'

interface Props extends Omit<ContactFilterBarProps, 'table'> {
  tabs: readonly ContactTab[]
  /** The key of the tab whose popup is open; empty for none. */
  asked: string
  onClose: () => void
}

/** What the tabs of the filters open. Tabs and panel change the same choice. */
export default function ContactFilterPopups({ tabs, asked, filter, isMember = false, ...props }: Props) {
  const { keyword = '', searcher: said, onChange, onClose } = props
  const { react_id, auth_info } = usePageContext()
  const { is_potential_recruiter, is_sales } = useUserIntention()
  /** What somebody wants who may not have it yet: it stands in the panel until that is given up. */
  const [wanted, setWanted] = useState<PanelChoice>()
  /** Popups that have been open stay: one may be on its way out while another opens. */
  const [opened, setOpened] = useState<readonly string[]>([])
  // Set during the render, so a popup is mounted as soon as it is first asked for; the check keeps
  // this from repeating. An empty `asked` adds nothing and removes nothing.
  if (asked && !opened.includes(asked)) setOpened([...opened, asked])

  // Places and industries are loaded only after a tab that needs them has been opened. Until then
  // the filter is undefined, and `fetchLevels` answers without a request.
  const needsLevels = opened.some(key => levelTabs[key])
  const levels = useRecord({
    fetcher: fetchLevels,
    filter: needsLevels ? pick(auth_info, ['version', 'u']) : undefined,
  })

  const isSalesProspect = is_sales === 1
  // The order matters: the answer may replace `mode` and `is_potential_recruiter`, but not the
  // last two. Before the first answer the mode is "qiuzhi".
  const searcher: ContactSearcher = { mode: 'qiuzhi', is_potential_recruiter, ...said, isMember, isSalesProspect }
  const offerMembership = (choice: PanelChoice) => {
    setWanted(choice)
    afterSheet(() => openMemberCentre(react_id, searcher))
  }

  // Without membership `onChange` is not called, so no new search begins. With it `wanted` is
  // cleared, and the panel reads the filter again.
  const confirm = (choice: PanelChoice) => {
    onClose()
    if (!isMember) return offerMembership(choice)
    setWanted(undefined)
    onChange(withFields(filter, resultOf(choice)))
  }
  const choose = (key: string, chosen: readonly Option[]) => {
    onClose()
    const field = fieldOf(key)
    if (field && VIP_TABS.includes(key) && !isMember) {
      // Builds on what is already wanted, so a degree refused in the panel is kept when a company
      // is refused after it.
      return offerMembership({ ...(wanted ?? choiceIn(filter)), [field]: chosen })
    }
    // One option keeps its value as it is, so 0 stays a number. Two become a text, "阿里,腾讯", and
    // none gives an empty one, which removes the key below; 0 does not.
    const value = chosen.length === 1 ? chosen[0]?.value : chosen.map(({ value }) => value).join(',')
    const next = value === '' ? omit(filter, [key]) : { ...filter, [key]: value }
    // While a refused choice waits, a tab that shares a field with the panel must be written there
    // too. Otherwise the panel would show the older value, and confirming it later would undo the
    // tab.
    if (field && wanted) setWanted({ ...wanted, [field]: chosenIn(next, field) })
    onChange(next)
  }

  return tabs.map(tab => {
    const popup = { visible: asked === tab.value, onClose }
    if (!opened.includes(tab.value)) return null
    return tab.value === 'more' ? (
      <ContactFilterPanel
        key={tab.value}
        {...popup}
        choice={wanted ?? choiceIn(filter)}
        searcher={searcher}
        keyword={keyword}
        onConfirm={confirm}
        onClose={() => {
          onClose()
          // Closing the panel gives up what was wanted. `confirm` therefore calls the outer
          // `onClose` and not this one.
          setWanted(undefined)
        }}
      />
    ) : (
      <ContactTabPopup key={tab.value} {...popup} {...{ tab, filter, levels }} onChoose={choose} />
    )
  })
}

const fetchLevels = (asking?: Parameters<typeof fetchLocationsAndProfessions>[0]) =>
  asking ? fetchLocationsAndProfessions(asking) : Promise.resolve(undefined)
