/*
 * Puts a paged list of talents inside the provider from which their cards take what they share.
 * Settings of the list go to the list, all other facts go to the provider, and `pages` serves
 * both: its rows to each, its extra as the allowance for chats.
 */
import type { ComponentProps } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useMemInfo } from '@/core/member/useMemInfo'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import { EnterpriseMember } from '@/page/recruit/talent/memberKinds'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'
import type { ChatAllowance, TalentListFacts } from '@/page/recruit/talent/TalentListContext'

/**
 * Taken from the list component itself, so the props passed through below follow its types.
 */
type Rows = ComponentProps<typeof PagedFlatList<TalentItem>>

interface Props
  extends TalentListFacts,
    Pick<Rows, 'renderItem' | 'onEndReachedThreshold' | 'emptyText' | 'footerText'> {
  /**
   * A source without extra, such as a plain group, leaves the allowance undefined.
   */
  pages: Rows['pages'] & { extra?: ChatAllowance }
}

/**
 * This and the next two stand outside the component so that each render hands the list the same
 * function and objects.
 */
const leastHeight = () => 150
const underBar = { paddingTop: 8 }
const loadingFooter = { loadingText: '正在加载…', errorText: '加载失败，点击重新加载' }

/** Talents of the bank, and what their cards share. */
export function BankTalentList({ pages, renderItem, onEndReachedThreshold, emptyText, footerText, ...facts }: Props) {
  const isEnterprise = EnterpriseMember(useMemInfo())
  // The talents are given as a function, so whoever calls it reads the list from `pages` at that
  // moment. The facts are spread last: one that bears the name of a setting above them, such as
  // disableDCChat, takes its place.
  return (
    <TalentListProvider
      talents={() => pages.list}
      allowance={pages.extra}
      talentBankFeature
      disableDCChat={!isEnterprise}
      fastContactFromForDisableDCChat="recruiter_talent_pool_list"
      {...facts}
    >
      <ExposureContainer exposureMode="virtualList">
        <PagedFlatList
          pages={pages}
          renderItem={renderItem}
          onEndReachedThreshold={onEndReachedThreshold}
          emptyText={emptyText}
          footerText={footerText}
          keyExtractor={talentKey}
          leastHeight={leastHeight}
          contentContainerStyle={underBar}
          isMainScrollView
          loadingFooter={loadingFooter}
        />
      </ExposureContainer>
    </TalentListProvider>
  )
}
