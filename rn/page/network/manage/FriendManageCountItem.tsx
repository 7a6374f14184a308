/*
 * Draws one tappable cell: a count above a name, or an invitation to add friends in the place of
 * both. FriendManageCountItem makes that choice and draws the dividing line. CountLine decides
 * which number and mark a count gets, and leaves the marks of ordinary entries to News. The entry
 * is handed down whole, so all three read the same fields.
 */
import type { ReactNode } from 'react'
import { CountBadge } from '@/components/tag/CountBadge'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { FriendManageEntry } from '@/page/network/data/networkData'
import { manageParts } from '@/page/network/manage/manageParts'

/**
 * newCountView is renamed because JSX takes a tag with a small first letter for a built-in
 * element.
 */
const { ManageView, ManageItem, ManageCountViewImprove, ManageCount, newCountView: NewCountView } = manageParts
const { ManageNewCount, ManageCountRedDot, ManageSmallCount, ManageSmallCountRed } = manageParts
const { ManageName, ItemPingFangName, ItemTagDescView, ItemTagDesc, GapLine } = manageParts

interface Props extends FriendManageEntry {
  onPress?: () => void
  /** No line follows it. */
  last?: boolean
}

/** One number of the friend management, and the way to whom it counts. */
export function FriendManageCountItem(entry: Props) {
  const { text, num, onPress, last, type, hit_multi_ab = 0 } = entry
  const press = useTapOnce(() => onPress?.())
  // A num of 0 or '0' invites, 3 does not. An undefined num becomes NaN, which is not <= 0, so the
  // count is drawn.
  const invites = hit_multi_ab === 1 && type === 'all_friends' && Number(num) <= 0
  return (
    <ManageView>
      <ManageItem activeOpacity={0.6} onPress={press}>
        {invites ? (
          <>
            <ItemPingFangName>添加好友</ItemPingFangName>
            <ItemTagDescView>
              <ItemTagDesc>首次影响力+5</ItemTagDesc>
            </ItemTagDescView>
          </>
        ) : (
          <>
            <ManageCountViewImprove>
              <CountLine {...entry} />
            </ManageCountViewImprove>
            <ManageName>
              <ItemPingFangName numberOfLines={1}>{text}</ItemPingFangName>
            </ManageName>
          </>
        )}
      </ManageItem>
      {last ? null : <GapLine />}
    </ManageView>
  )
}

const besideCount = { marginLeft: 4 }
/**
 * 99 stays 99, and 100 becomes 99+.
 */
const upTo99 = (count: number) => (count > 99 ? '99+' : String(count))

function CountLine(entry: Props): ReactNode {
  const { num, type, is_apply = 0, accept_cnt = 0 } = entry
  if (type !== 'recent_request_friends' || accept_cnt <= 0) {
    return (
      <>
        <ManageCount>{num}</ManageCount>
        <News {...entry} />
      </>
    )
  }
  // Here accept_cnt takes the place of num: with num 8 and accept_cnt 120 the cell reads 99+ 人通过.
  if (is_apply === 1) {
    return (
      <>
        <ManageCount>{upTo99(accept_cnt)}</ManageCount>
        <ManageSmallCount>人通过</ManageSmallCount>
        <ManageSmallCountRed />
      </>
    )
  }
  // The cell keeps num, and accept_cnt shows only in the badge: is_apply 2 puts a dot there
  // instead.
  return (
    <>
      <ManageCount>{num}</ManageCount>
      {is_apply === 2 ? <ManageSmallCountRed /> : <CountBadge count={accept_cnt} outerStyle={besideCount} />}
    </>
  )
}

/** A red dot says more than how many are new. */
function News({ accept_cnt, new_cnt, red_dot }: Props) {
  // An entry of another type can get here with an accept_cnt, and then shows neither dot nor
  // number.
  if (accept_cnt) return null
  if (red_dot) return <ManageCountRedDot />
  return new_cnt ? (
    <NewCountView>
      <ManageNewCount>{`+${new_cnt}`}</ManageNewCount>
    </NewCountView>
  ) : null
}
