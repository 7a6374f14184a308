/*
 * Lists the looks of the header for the sample gallery, from a full card through very long texts
 * to an empty one, along with the placeholder and the header for two members. The views get fixed
 * values and no page data, which is why ProfileHeaderView stands here and not ProfileHeader.
 */
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { HeaderPlaceholder } from '@/page/profile/header/HeaderPlaceholder'
import { Headline } from '@/page/profile/header/Headline'
import { HealineSelfAddEntry } from '@/page/profile/header/HealineSelfAddEntry'
import { ProfileHeaderView } from '@/page/profile/header/ProfileHeaderView'
import { RelationHeader } from '@/page/profile/header/RelationHeader'

/**
 * Does nothing, but has to be there: Headline disables its press without a handler.
 */
const onPress = () => {}
const { elite, vip, nobody } = people
/**
 * The later fields replace those of the person. A dist of 2 brings up the degree badge.
 */
const card = { ...vip, company: '鹭纸咨询', position: '客户总监', dist: 2 }
const infos = ['工作12年', '品牌咨询领域', '本科', '上海']

/**
 * The keys of states name the looks. The entry for the own page passes isMe, without which
 * HealineSelfAddEntry would render nothing. The last entry leaves out init and so shows only the
 * ground.
 */
const samples: Samples = {
  name: 'ProfileHeaderView',
  alsoCalled: ['RelationHeader', 'HealineSelfAddEntry'],
  states: {
    访客: (
      <ProfileHeaderView card={card} infos={infos} skinName="level_aurora">
        <Headline headline="十二年乙方，还没学会说不。" onPress={onPress} />
      </ProfileHeaderView>
    ),
    '名字和职位很长，有表情': (
      <ProfileHeaderView
        card={{
          ...elite,
          name: '阿依古丽帕夏·吐尔逊买买提·阿卜杜热合曼👩🏽‍💻在路上的第三千六百五十天🌏',
          company: '江南影像与城市更新研究院（长三角联合办公室）',
          position: '数字内容策划与用户增长高级产品经理🚀',
          dist: 3,
        }}
        infos={infos}
      />
    ),
    '自己，什么都没有': (
      <ProfileHeaderView card={nobody} infos={[]}>
        <HealineSelfAddEntry isMe onPress={onPress} />
      </ProfileHeaderView>
    ),
    加载中: <HeaderPlaceholder />,
    两人之间: (
      <RelationHeader
        my_card={elite}
        u2_card={vip}
        relations={[nobody]}
        dist={2}
        cmf={3}
        tags={['同城', '校友']}
        init
      />
    ),
    '两人之间，加载中': <RelationHeader my_card={elite} u2_card={vip} />,
  },
}

export default samples
