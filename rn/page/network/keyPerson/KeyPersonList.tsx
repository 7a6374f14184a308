/*
 * Lists the key persons of one company, narrowed by a position. Two requests run side by side: the
 * info of the company, which fills the summary and the positions in the header, and the pages of
 * people. A position can be picked from the chips or from the sheet, and either way it changes the
 * filter of the people. Unlocks from a card are written into the loaded list, while a bought
 * membership loads it again.
 */
import { type ReactNode, useCallback, useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import type { Follow } from '@/core/list/Follow'
import { usePagedList } from '@/core/list/usePagedList'
import { useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { HighTalentUnlock } from '@/page/member/unlockHighTalentFactory'
import { useMemberState } from '@/page/member/useMemberState'
import { followContacts } from '@/page/network/followContacts'
import { applyUnlockResult } from '@/page/network/keyPerson/applyUnlockResult'
import { CompanyKPMemberBanner } from '@/page/network/keyPerson/CompanyKPMemberBanner'
import { CompanyKPSummary } from '@/page/network/keyPerson/CompanyKPSummary'
import { everyPosition, getCompanyInfo } from '@/page/network/keyPerson/companyKpApi'
import { KeyPersonCard } from '@/page/network/keyPerson/KeyPersonCard'
import { type KPUserCard, keyOfKeyPerson } from '@/page/network/keyPerson/KPUserCard'
import { loadUserCards } from '@/page/network/keyPerson/loadUserCards'
import { PositionSheet } from '@/page/network/keyPerson/PositionSheet'

interface Props {
  /** The member, and the company. */
  uid: number | string
  cid: number | string
  fr?: string
  interceptHighValuePaidAddFriend?: boolean | number
  /** Stands above, and scrolls with the people. */
  children: ReactNode
}

const { Block, Title, Total } = makeParts(tokens => ({
  Block: view({ gap: 12, paddingTop: 14, paddingBottom: 6, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Total: text({ fontWeight: '400', color: tokens['common-secondary'] }),
}))

/**
 * Kept outside the component, so it is the same value in each render, and typed for the cards of
 * this list.
 */
const follow: Follow<KPUserCard> = followContacts

/** Who decides in a company, by position. */
export function KeyPersonList({ uid, cid, fr, interceptHighValuePaidAddFriend, children }: Props) {
  const { react_id } = usePageContext()
  // The banner waits for isLoading to end, so that it does not flash up for someone whose mem_st
  // turns out to be 1.
  const { mem_st, isLoading } = useMemberState()
  // The position is stored with the company it was chosen for. After {cid: 7, position: 'CTO'} a
  // switch to company 9 no longer matches, so everyPosition applies in that very render, and no
  // request asks company 9 for the position chosen at 7.
  const [chosen, setChosen] = useState({ cid, position: everyPosition })
  const [isAllShown, setAllShown] = useState(false)
  // Another company has other positions.
  const position = chosen.cid === cid ? chosen.position : everyPosition
  const choose = (position: string) => setChosen({ cid, position })

  // Position is not part of this filter, so picking one leaves the header as it is and only the
  // people below are fetched anew.
  const info = useRecord({ fetcher: getCompanyInfo, filter: { uid, cid } })
  const persons = usePagedList({ fetcher: loadUserCards, filter: { uid, cid, position }, follow })
  // The locks come with the cards, so after a purchase the cards have to be fetched again.
  useBroadcast(membershipBought, persons.refresh)

  // Works on the list as it is loaded, so the member keeps the pages and the place in them.
  const unlock = useEffectEvent((card: KPUserCard, result: HighTalentUnlock) =>
    persons.changeList(list => applyUnlockResult(list, card, result)),
  )
  // Holds the values that each card passes on. The unlock handler is left out of the dependencies
  // because it goes through useEffectEvent.
  const renderPerson = useCallback(
    ({ item, index }: { item: KPUserCard; index: number }) => (
      <KeyPersonCard
        card={item}
        index={index}
        cid={cid}
        kp_position={position}
        fr={fr}
        interceptHighValuePaidAddFriend={interceptHighValuePaidAddFriend}
        onUnlock={unlock}
      />
    ),
    [cid, position, fr, interceptHighValuePaidAddFriend],
  )
  // While the info is loading or has failed there is no data. The fallbacks then leave out the
  // title and the chips, and the people are listed all the same.
  const { kp_summary, position_list = [] } = info.data ?? {}
  // The header is part of the list and scrolls with it, while the banner and the sheet stand
  // outside. The chips start with everyPosition, and the Set drops a repeated one: a position_list
  // of ['CTO', 'CTO'] gives two chips, everyPosition and 'CTO'.
  return (
    <>
      <PagedFlatList
        pages={persons}
        keyExtractor={keyOfKeyPerson}
        renderItem={renderPerson}
        emptyText="当前暂无数据"
        footerText="没有更多了"
        ListHeaderComponent={
          <>
            {children}
            <RecordLoader record={info}>
              {({ company }) => (
                <CompanyKPSummary company={company} kp_summary={kp_summary} onShowAll={() => setAllShown(true)} />
              )}
            </RecordLoader>
            {kp_summary?.total || position_list.length > 0 ? (
              <Block>
                <Title accessibilityRole="header">
                  关键决策人<Total>{` ${kp_summary?.total ?? ''}`}</Total>
                </Title>
                <ChoiceChips
                  isSingle
                  size="s"
                  accessibilityLabel="职位"
                  options={[...new Set([everyPosition, ...position_list])]}
                  chosen={[position]}
                  onToggle={choose}
                />
              </Block>
            ) : null}
          </>
        }
      />
      {!isLoading && mem_st !== 1 && persons.list.length > 0 ? (
        <CompanyKPMemberBanner cid={cid} react_id={react_id} total={kp_summary?.total} />
      ) : null}
      <PositionSheet
        visible={isAllShown}
        summary={kp_summary}
        onChoose={position => {
          // Takes the same way as a chip, so the chip of that position is marked too if the list
          // has one.
          choose(position)
          setAllShown(false)
        }}
        onClose={() => setAllShown(false)}
      />
    </>
  )
}
