/*
 * Draws what follows the last recommended talent. With an empty list it fills the screen with
 * either the empty view or the loader; below a filled list it shows a payment offer or the usual
 * loading line. The store decides which: the length of its list first, then the state of its
 * pages, then the limit it was given for moves. The parent only hands in payment facts and
 * callbacks, which pass through to the panels or to the guide that opens from the empty view.
 */
import { observer } from 'mobx-react-lite'
import { useWindowDimensions, View } from 'react-native'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { MemberUpgradePanel } from '@/page/member/MemberUpgradePanel'
import { CorporateTrialOffer } from '@/page/recruit/contact/CorporateTrialOffer'
import { NoTalents } from '@/page/recruit/recommend/NoTalents'
import { openEmptyGuide } from '@/page/recruit/recommend/openEmptyGuide'
import type { TalentRecommendStore } from '@/page/recruit/recommend/TalentRecommendStore'

export interface FooterProps {
  sid?: string
  memberLevel?: number
  paymentText?: string
  paymentStatus?: number
  paymentDisabled?: boolean
  guardRecruitSearch?: () => boolean
  /** The list is but a part of its page: much else stands above it. */
  isPart?: boolean
  /** Before a trial of the edition for companies is applied for. */
  onApplyTrial?: () => void
}

interface Props extends FooterProps {
  store: TalentRecommendStore
}

/** What stands above it on the screen. */
const taken = 260

/**
 * Both are values of the store's `dynamicLimit`. Any other value, such as the 0 it is reset to,
 * leads to the plain loading line.
 */
const withTrial = 2
const withUpgrade = 1

/** The end of the recommended talents, or what stands in their place. */
export const RecommendFooter = observer(function RecommendFooter({ store, isPart = false, ...props }: Props) {
  const page = usePageContext()
  // In a window 860 high this gives 600, and an empty list that is the whole page starts at 30
  // percent of it, 180 down.
  const height = useWindowDimensions().height - taken
  const { recommendList, currentListType, dynamicLimit, loadMoreStatus, xidType } = store
  const { status, moreStatus, errorMsg, fetchMore } = store.pages.of(recommendList)
  const isMoves = currentListType === 1
  const guide = useTapOnce(() => openEmptyGuide({ page, store, ...props }))

  if (recommendList.length === 0) {
    // Success with an empty list does not yet mean that nobody was found, so the state of the next
    // page decides then. Nobody is declared missing unless that reads 'empty'; what is neither
    // 'empty' nor 'error' still shows as loading.
    const current = status === 'success' ? moreStatus : status
    return (
      <View style={{ minHeight: height, paddingTop: isPart ? 48 : height * 0.3 }}>
        {current === 'empty' ? (
          <NoTalents
            title={isMoves ? '无匹配动态' : '无匹配人才'}
            isPart={isPart}
            isForJob={xidType === 'ejid'}
            onPress={guide}
          />
        ) : (
          <BlockLoader
            status={current === 'error' ? 'error' : 'loading'}
            loaderErrorTitle={errorMsg}
            onErrorClick={fetchMore}
            wrapperStyle={ownHeight}
          />
        )}
      </View>
    )
  }
  // An offer stands only where the moves have ended. While pages still follow, or among all
  // recommended talents, the limit is ignored.
  if (loadMoreStatus === 'empty' && isMoves && dynamicLimit === withUpgrade) {
    const { paymentText, paymentStatus, paymentDisabled, memberLevel } = props
    return (
      <MemberUpgradePanel
        text={paymentText || undefined}
        status={paymentStatus}
        disabled={paymentDisabled}
        id={memberLevel}
      />
    )
  }
  if (loadMoreStatus === 'empty' && isMoves && dynamicLimit === withTrial) {
    return <CorporateTrialOffer onApply={props.onApplyTrial} />
  }
  // A page that loaded well leaves the line idle, since 'success' only means that more may be
  // fetched.
  return (
    <FooterLoader
      status={loadMoreStatus === 'success' ? 'idle' : loadMoreStatus}
      loadingText="加载中"
      footerText="已经到底了"
      errorText="加载失败，点击重新加载"
      onErrorClick={fetchMore}
    />
  )
})

const ownHeight = { flexGrow: 0 }
