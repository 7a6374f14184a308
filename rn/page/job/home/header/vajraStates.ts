/*
 * Works out from the entrances of the header what the cards show and where a tap on them leads.
 * `vajraStates` finds four entrances by their codes and turns them into flags, and `resumeTag`
 * picks the words for the résumé card.
 */
import type { GalleryEntrance, GalleryEntranceData } from '@/page/job/home/GalleryEntrance'

export interface StatusTag {
  text: string
  /** Something for the member to do. */
  highlighted?: boolean
}

const isNews = ({ badge, dot, tag }: GalleryEntrance = {}) => Boolean(badge || dot || tag)

/** What the cards say, from the same ways as the row of counts. */
export function vajraStates({ basicInfo, galleryEntranceConfig = [] }: GalleryEntranceData) {
  const find = (code: string) => galleryEntranceConfig.find(entrance => entrance.code === code)
  const [attachment, delivery, communicate] = ['attachResume', 'deliveryRecord', 'recentCommunicated'].map(find)
  const online = find('onlineResume')
  const isUnderReview = attachment?.tag === '审核中'
  // A count of 0 or none means that nothing is uploaded, but only where the entrance exists and no
  // file is under review.
  const hasNoAttachment = Boolean(attachment && !attachment.cnt && !isUnderReview)
  return {
    attachment,
    delivery,
    communicate,
    needsAttachment: hasNoAttachment || isUnderReview,
    needsPrivacy: isNews(basicInfo?.moreSettings),
    hasFeedback: isNews(delivery),
    hasChats: isNews(communicate),
    resumeTag: resumeTag(hasNoAttachment, isUnderReview, attachment, online),
  }
}

export type VajraStates = ReturnType<typeof vajraStates>

function resumeTag(
  hasNoAttachment: boolean,
  isUnderReview: boolean,
  attachment?: GalleryEntrance,
  online?: GalleryEntrance,
): StatusTag | undefined {
  // The first case that fits wins: review, missing file, then open items. A badge of 3 gives
  // 3项待优化, and with neither entrance there is no tag.
  const total_to_fill = online?.badge ?? 0
  if (isUnderReview) return { text: '附件审核中' }
  if (hasNoAttachment) return { text: '未上传附件', highlighted: Boolean(attachment?.dot) }
  if (total_to_fill > 0) return { text: `${total_to_fill}项待优化`, highlighted: Boolean(online?.dot) }
  return online || attachment ? { text: '管理简历' } : undefined
}
