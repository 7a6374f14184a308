import { readUserV3 } from '@/core/member/UserV3'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'
import { CardRoot } from '@/page/profile/card/CardRoot'
import { getProfileGuideCompletePage } from '@/page/profile/card/complete/getProfileGuideCompletePage'
import { Location, Major, Profession } from '@/page/profile/card/form/pickerItems'
import { DividerLine } from '@/page/profile/card/form/textBlocks'

/** A newcomer's card begins with what he does, and where. */
const CreateCardStep = CardRoot(
  getProfileGuideCompletePage({
    pageConfig: { title: '创建名片 解锁3大权利', subTitle: '访问他人主页 添加好友 获取行业动态' },
    forbidReqPageConfig: true,
    pingPage: 'v9/guide_step2',
    pingV2EventNamePre: 'profile_guide_step2',
    forms: [Profession, <DividerLine key="1" />, Major, <DividerLine key="2" />, Location],
    onClose(page, isSaved) {
      const { userInfo, status } = page.props
      const { major2, profession2 } = userInfo
      // A save has led on already; of a card that did not load nobody knows what it lacks.
      if (!isSaved && status === 'finished') {
        openGuideCompleteUserInfo({ myInfo: readUserV3(userInfo), pageName: 'business', major2, profession2 })
      }
      page.close()
    },
  }),
)
export default CreateCardStep
