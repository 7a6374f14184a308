/*
 * Feeds PersonRow with six sets of props, from a full row to one that has a name alone, so that
 * each branch of its layout can be looked at. The people come from a shared list, and a state
 * spreads extra fields over them where it needs a certain company or position. allOnStage takes
 * the whole map of states at once, and the result is the default export.
 */
import { FollowPill } from '@/components/button/FollowPill'
import { IconPicture } from '@/components/icon/IconPicture'
import { PersonRow } from '@/components/layout/PersonRow'
import { MemberLevelIcon } from '@/components/member/MemberLevelIcon'
import { UserMedalTag } from '@/components/member/UserMedalTag'
import { allOnStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'

/**
 * PersonRow disables itself and drops its button role when it has no onPress, so even a handler
 * that does nothing changes what is shown.
 */
const nothing = () => {}
/**
 * Spread after the person, so these two fields win over any of the same name in the record.
 */
const work = { company: '云杉科技', position: '产品总监' }

/**
 * The long-company state leaves out onPress, which makes it the one disabled row here. Its company
 * shrinks to make room for "·顾问", which may take up to 65% of the line.
 */
const samples: Samples = {
  name: 'PersonRow',
  states: allOnStage({
    平常: <PersonRow person={{ ...people.vip, ...work }} onPress={nothing} />,
    按钮: (
      <PersonRow
        person={{ ...people.elite, ...work }}
        note="12 个共同好友"
        right={<FollowPill followed={false} onPress={nothing} />}
        onPress={nothing}
      />
    ),
    长文字: (
      <PersonRow
        person={{
          ...people.longName,
          position_judge: 1,
          company: '云杉（上海）企业数字化服务有限公司',
          position: '高级前端工程师兼团队负责人',
        }}
        badges={
          <>
            <MemberLevelIcon vipInfo={{ level: 6, status: 1 }} style={{ marginLeft: 4 }} />
            <UserMedalTag data={{ medal_id: 1 }} />
          </>
        }
        note="曾就职于青禾网络、远山咨询、白鹭云，常驻上海与杭州两地"
        right={<FollowPill followed onPress={nothing} />}
        onPress={nothing}
      />
    ),
    自己的话: <PersonRow person={people.recruiter} line="正在招聘数据产品经理等 6 个职位" onPress={nothing} />,
    长公司: (
      <PersonRow
        person={{ ...people.faceless, company: '远山咨询（杭州）管理有限责任公司上海分公司', position: '顾问' }}
      />
    ),
    只有名字: (
      <PersonRow
        person={people.nobody}
        right={<IconPicture kind="right" size={16} color="#AFB1BC" />}
        onPress={nothing}
      />
    ),
  }),
}
export default samples
