import { EmptyPageView } from '@/components/empty/EmptyPageView'
import {
  AcquaintFriendManageTab,
  AcquaintFriendManageTabIndex,
  getManagePageTabEmptyBannerSubTex,
  getManagePageTabEmptyBannerText,
} from '@/page/network/circle/manageTabs'

interface Props {
  tab: AcquaintFriendManageTab
  swithToIndex?: (index: number) => void
}

const belowTabs = { paddingTop: 80 }

/** Stands in a tab without people. From the empty circle a button leads to the friends whom it may hold. */
export const NoAcquaintEmptyView = ({ tab, swithToIndex }: Props) => (
  <EmptyPageView
    title={getManagePageTabEmptyBannerText(tab)}
    subtitle={getManagePageTabEmptyBannerSubTex(tab)}
    btnText="去添加"
    btnClick={
      tab === AcquaintFriendManageTab.Acquaint && swithToIndex
        ? () => swithToIndex(AcquaintFriendManageTabIndex.Other)
        : undefined
    }
    style={belowTabs}
  />
)
