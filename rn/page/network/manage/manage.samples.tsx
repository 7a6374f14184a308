/*
 * Sets the cells side by side on a card background, then the hint bar by itself. The three states
 * of the cell cover plain counts, accepted requests and a member without friends. In each row the
 * last cell is marked, so that no line follows it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { AddCompanyExpHint } from '@/page/network/manage/AddCompanyExpHint'
import { FriendManageCountItem } from '@/page/network/manage/FriendManageCountItem'

/**
 * The cells have flex 1 and share the width equally only inside a row.
 */
const { Row } = makeParts(tokens => ({ Row: view({ flexDirection: 'row', backgroundColor: tokens['bg-card'] }) }))

/**
 * CountLine gives accept_cnt a display of its own for this type only.
 */
const recent = { type: 'recent_request_friends', text: '最近添加' }

/**
 * The cell with 7 shows just a dot, since red_dot goes before new_cnt. Among the accepted requests
 * 120 is cut to 99+, while the other two keep 8 and add a dot or a badge.
 */
export default [
  {
    name: 'FriendManageCountItem',
    states: {
      好友数: onStage(
        <Row>
          <FriendManageCountItem type="all_friends" text="全部好友" num={25} new_cnt={3} />
          <FriendManageCountItem text="待处理请求" num={7} new_cnt={2} red_dot />
          <FriendManageCountItem text="通讯录好友" num={0} last />
        </Row>,
      ),
      通过的请求: onStage(
        <Row>
          <FriendManageCountItem {...recent} num={8} accept_cnt={120} is_apply={1} />
          <FriendManageCountItem {...recent} num={8} accept_cnt={3} is_apply={2} />
          <FriendManageCountItem {...recent} num={8} accept_cnt={3} last />
        </Row>,
      ),
      还没有好友: onStage(
        <Row>
          <FriendManageCountItem type="all_friends" text="全部好友" num={0} hit_multi_ab={1} />
          <FriendManageCountItem {...recent} num={0} last />
        </Row>,
      ),
    },
  },
  { name: 'AddCompanyExpHint', states: { 提示: onStage(<AddCompanyExpHint />) } },
] satisfies Samples[]
