import { stills } from './animations/animations.mjs'
import { badges, inlineBadges } from './badges.mjs'
import { barButtons } from './barButtons.mjs'
import { cardGrounds, interests } from './cardGrounds.mjs'
import { channels } from './channels.mjs'
import { choices } from './choices.mjs'
import { circles } from './circles.mjs'
import { comments } from './comments.mjs'
import { companies } from './companies.mjs'
import { creators } from './creators.mjs'
import { emoji } from './emoji/emoji.mjs'
import { feedActions } from './feedActions.mjs'
import { feedMarks } from './feedMarks.mjs'
import { feedSigns } from './feedSigns.mjs'
import { fragments } from './fragments.mjs'
import { gossip } from './gossip.mjs'
import { cards } from './growth/cards.mjs'
import { coins } from './growth/coins.mjs'
import { gifts } from './growth/gifts.mjs'
import { grains } from './growth/grains.mjs'
import { guides } from './growth/guides.mjs'
import { intents } from './growth/intents.mjs'
import { invites } from './growth/invites.mjs'
import { levels } from './growth/levels.mjs'
import { medals } from './growth/medals.mjs'
import { registration } from './growth/registration.mjs'
import { helpPage } from './helpPage.mjs'
import { headline, hotRanks } from './hotRanks.mjs'
import { icons } from './icons.mjs'
import { jobCards } from './jobCards.mjs'
import { jobDetail } from './jobDetail.mjs'
import { jobInline, jobPieces } from './jobPieces.mjs'
import { jobPrivacy } from './jobPrivacy.mjs'
import { jobResume } from './jobResume.mjs'
import { likeKinds } from './likeKinds.mjs'
import { memberCentre } from './memberCentre.mjs'
import { memberGuides } from './memberGuides.mjs'
import { memberSeeking } from './memberSeeking.mjs'
import { memberSelling } from './memberSelling.mjs'
import { members } from './members.mjs'
import { networkCards } from './networkCards.mjs'
import { networkFriends } from './networkFriends.mjs'
import { networkGuides } from './networkGuides.mjs'
import { networkTab } from './networkTab.mjs'
import { networkTags } from './networkTags.mjs'
import { notices } from './notices.mjs'
import { numbers } from './numbers.mjs'
import { inlinePeople, people } from './people.mjs'
import { positions } from './positions.mjs'
import { postMarks } from './postMarks.mjs'
import { profileContact } from './profileContact.mjs'
import { profileAchievement, profileEdit } from './profileEdit.mjs'
import { profileExperience } from './profileExperience.mjs'
import { profileExposure } from './profileExposure.mjs'
import { profileHeader } from './profileHeader.mjs'
import { profilePromotion } from './profilePromotion.mjs'
import { profileShowcase } from './profileShowcase.mjs'
import { profileVisit } from './profileVisit.mjs'
import { ranks } from './ranks.mjs'
import { scopes } from './scopes.mjs'
import { searches } from './searches.mjs'
import { slots } from './slots.mjs'
import { scenes } from './states/scenes.mjs'
import { states } from './states/states.mjs'
import { talentBank, talentCards } from './talentCards.mjs'
import { topics } from './topics.mjs'
import { publishing, videos } from './videos.mjs'
import { wishCovers, wishes } from './wishes.mjs'

/** The folders of the app's resources, and what is drawn into each. */
export const families = {
  share: channels,
  'feed/likeKind': likeKinds,
  'feed/action': feedActions,
  'feed/sign': feedSigns,
  'feed/ground': cardGrounds,
  'feed/interest': interests,
  'feed/mark': feedMarks,
  'feed/post': postMarks,
  'feed/rank': ranks,
  'feed/scope': scopes,
  'feed/help': helpPage,
  fragment: fragments,
  gossip,
  headline,
  hot: hotRanks,
  circle: circles,
  comment: comments,
  company: companies,
  creator: creators,
  slot: slots,
  'job/card': jobCards,
  'job/detail': jobDetail,
  'job/inline': jobInline,
  'job/piece': jobPieces,
  'job/privacy': jobPrivacy,
  'job/resume': jobResume,
  'network/card': networkCards,
  'network/friend': networkFriends,
  'network/guide': networkGuides,
  'network/tab': networkTab,
  'network/tag': networkTags,
  member: memberSelling,
  'member/centre': memberCentre,
  'member/guide': memberGuides,
  'member/seeker': memberSeeking,
  notice: notices,
  'recruit/bank': talentBank,
  'recruit/card': talentCards,
  'recruit/position': positions,
  search: searches,
  topic: topics,
  video: videos,
  publish: publishing,
  wish: wishes,
  'wish/covers': wishCovers,
  profile: profileEdit,
  'profile/achievement': profileAchievement,
  'profile/contact': profileContact,
  'profile/experience': profileExperience,
  'profile/exposure': profileExposure,
  'profile/header': profileHeader,
  'profile/showcase': profileShowcase,
  'profile/promotion': profilePromotion,
  'profile/visit': profileVisit,
  'growth/coin': coins,
  'growth/gift': gifts,
  'growth/grain': grains,
  'growth/intent': intents,
  'growth/invite': invites,
  'growth/level': levels,
  'growth/medal': medals,
  'profile/guide': guides,
  'profile/register': registration,
  'profile/card': cards,
  'kit/icon': icons,
  'kit/bar': barButtons,
  'kit/choice': choices,
  'kit/member': members,
  'kit/badge': badges,
  'kit/inline': { ...inlineBadges, ...inlinePeople },
  'kit/people': people,
  'kit/number': numbers,
  'kit/emoji': emoji,
  'kit/state': states,
  'kit/scene': scenes,
  'kit/animation': stills,
}
