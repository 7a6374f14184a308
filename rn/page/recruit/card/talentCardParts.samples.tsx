/*
 * Gives ready-made examples of the small parts of talent cards, as one object with a named state
 * for each picture. The components are fed with literal props and need no list or server data, so
 * each state shows one case by itself.
 */
import type { Samples } from '@/components/sample/Samples'
import { AvatarGreeting } from '@/page/recruit/card/AvatarGreeting'
import { TalentBasicsLine } from '@/page/recruit/card/TalentBasicsLine'
import { TalentCareerTagsSection } from '@/page/recruit/card/TalentCareerTagsSection'
import * as Parts from '@/page/recruit/card/talentCardParts'
import nobody from '@/resource/kit/state/nobody.png'
import star from '@/resource/recruit/card/collect.png'

/**
 * alsoCalled takes its names from the exports of talentCardParts, so a new part is listed without
 * a change here, though a state that shows it has to be added by hand. The state 旧记录 holds both
 * forms of the degree on purpose: with isV4 false the tag reads 硕士 from edu and not 本科, wt gives
 * '3-5年工作经验', and no age means no third tag.
 */
const samples: Samples = {
  name: 'TalentBasicsLine',
  alsoCalled: ['TalentCareerTagsSection', 'AvatarGreeting', ...Object.keys(Parts)],
  states: {
    基本信息: <TalentBasicsLine item={{ work_time_str: '5年', degree_str: '本科', age: 29 }} />,
    旧记录: <TalentBasicsLine item={{ wt: '3-5年', edu: { degree: '硕士' }, degree_str: '本科' }} isV4={false} />,
    职业标签: <TalentCareerTagsSection user_tags={[{ tag: '沟通能力强' }, { tag: '前端架构' }, { tag: '开源作者' }]} />,
    招呼: <AvatarGreeting greeting="你好，方便聊聊这个职位吗？" />,
    重复提醒: (
      <>
        <Parts.RepeatModalTitle>
          <Parts.RepeatModalTitleText>你的同事已联系过她</Parts.RepeatModalTitleText>
        </Parts.RepeatModalTitle>
        <Parts.RepeatModalSubtitle>
          <Parts.RepeatModalSubtitleText>3天前</Parts.RepeatModalSubtitleText>
        </Parts.RepeatModalSubtitle>
      </>
    ),
    收藏和推广: (
      <>
        <Parts.TalentCollectButton accessibilityLabel="加入人才库">
          <Parts.GroupLeftImage source={star} />
        </Parts.TalentCollectButton>
        <Parts.PromotionOneLine>
          <Parts.PromotionText>高予墨的主页推广</Parts.PromotionText>
        </Parts.PromotionOneLine>
      </>
    ),
    按钮: (
      <Parts.Tags>
        <Parts.InviteButton>
          <Parts.InviteButtonText>邀请</Parts.InviteButtonText>
        </Parts.InviteButton>
        <Parts.ChatButton>
          <Parts.ChatButtonText>沟通</Parts.ChatButtonText>
        </Parts.ChatButton>
      </Parts.Tags>
    ),
    空白: (
      <Parts.EmptyContainer>
        <Parts.EmptyImage source={nobody} />
        <Parts.EmptyText>暂无人才</Parts.EmptyText>
      </Parts.EmptyContainer>
    ),
  },
}

export default samples
