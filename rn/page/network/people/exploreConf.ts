/*
 * Holds, for each tab but recommend, the words and picture of its empty list and, where the member
 * can help, a tip, a button and the Edit that opens a form. exploreSource hands the entry on as
 * empty, and ExploreEmptyView picks from it: the tip with its button when the member's record
 * lacks something, otherwise emptyTipsOne and emptyTipsTwo. Without a tip, as for newuser,
 * emptyTipsOne shows in both cases.
 */
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'
import { getResourceUri } from '@/core/share/getResourceUri'
import type { NetworkRecommendTabKey } from '@/page/network/networkTabs'
import { openEditEduExp, openEdithome, openEditworkexp } from '@/page/network/open/networkOpeners'
import type { EmptyList } from '@/page/network/people/PeopleSource'
import desk from '@/resource/kit/scene/desk.png'
import skyline from '@/resource/kit/scene/skyline.png'
import nobody from '@/resource/kit/state/nobody.png'

/**
 * A key added to NetworkRecommendTabKey needs an entry below, or the Record no longer compiles.
 */
export type ExploreTab = Exclude<NetworkRecommendTabKey, 'recommend'>

/**
 * Resolved once, as four tabs share it.
 */
const nobodyPicture = getResourceUri({ url: nobody })

/** What each tab beside 推荐 says when it has nobody, and what the member can do about it. */
export const exploreConf: Record<ExploreTab, EmptyList & { type: ExploreTab }> = {
  colleagues: {
    type: 'colleagues',
    emptyTipsOne: '暂未找到同事／前同事',
    emptyTipsTwo: '请尝试将公司名称改为标准名称，或邀请你的同事加入栖栖',
    imgSrc: getResourceUri({ url: desk }),
    tip: '完善你的工作经历, 发现优质同行, 促进交流',
    btnText: '编辑工作经历',
    Edit: () => openEditworkexp('exploreConf'),
  },
  major: {
    type: 'major',
    emptyTipsOne: '暂未找到同行',
    emptyTipsTwo: '请尝试将行业名称改为标准名称，或邀请你的同行加入栖栖',
    imgSrc: nobodyPicture,
    tip: '完善你的行业方向，发现优质同行，促进交流',
    btnText: '编辑行业&方向',
    Edit: () => openGuideCompleteUserInfo(),
  },
  hometown: {
    type: 'hometown',
    emptyTipsOne: '暂未找到老乡',
    emptyTipsTwo: '邀请你的老乡加入栖栖',
    imgSrc: getResourceUri({ url: skyline }),
    tip: '完善你的家乡经历，认识更多老乡',
    btnText: '编辑家乡省市',
    // ExploreEmptyView calls it without an argument, so home is then undefined.
    Edit: (home?: Parameters<typeof openEdithome>[0]) => openEdithome(home),
  },
  schoolmates: {
    type: 'schoolmates',
    emptyTipsOne: '暂未找到校友',
    emptyTipsTwo: '请尝试将学校名称改为标准名称，或邀请你的校友加入栖栖',
    imgSrc: nobodyPicture,
    tip: '完善你的教育经历，找回同窗校友，恢复联系',
    btnText: '编辑教育经历',
    Edit: (id?: number | string) => openEditEduExp(id, 'exploreConf'),
  },
  newuser: { type: 'newuser', emptyTipsOne: '暂未找到新人人脉', imgSrc: nobodyPicture },
  elite_network: { type: 'elite_network', emptyTipsOne: '暂未找到优选人脉', imgSrc: nobodyPicture },
}
